/*
 * Draws a clinic's photos as a two-column grid, working from the clinic's id and photo count
 * alone: the image paths are built here by index. Pressing a cell stores its index in openedIndex,
 * and ImagesViewerModal receives that index along with the paths in the same order, so both refer
 * to the same photo. Closing the viewer sets the index back to undefined.
 */
import {useState} from 'react'
import {useWindowDimensions} from 'react-native'
import {useMakeApiImageUri} from '@/api'
import {ContentList, Image, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {createStylesHook, rem, theme} from '@/theme'
import {type ClinicTabProps, useTabScroll} from '../page/useTabScroll'
import {ImagesViewerModal} from './ImagesViewerModal'

const GAP = rem(14)

/** What a clinic looks like: its photos in two columns, and one at a time over the whole screen. */
export function Photos({clinic: {id, imageCount = 0}, scrollY}: ClinicTabProps) {
  const scrollProps = useTabScroll(scrollY)
  // Undefined means that no photo is open. Index 0 is a real photo, so compare with undefined and
  // not by truthiness.
  const [openedIndex, setOpenedIndex] = useState<number>()

  // The index is zero-based: a count of 3 gives imageIndex 0, 1 and 2, and a missing count gives
  // an empty grid.
  const photos = Array.from({length: imageCount}, (_, index) => ({
    index,
    path: `clinic/image?clinicId=${id}&imageIndex=${index}`,
  }))

  return (
    <>
      <ContentList
        {...scrollProps}
        isAnimated
        numColumns={2}
        items={photos}
        keyExtractor={({path}) => path}
        renderItem={({item}) => (
          <Cell {...item} onPress={() => setOpenedIndex(item.index)} count={imageCount} />
        )}
        withSeparators={false}
      />
      <ImagesViewerModal
        paths={photos.map(({path}) => path)}
        openedIndex={openedIndex}
        onClose={() => setOpenedIndex(undefined)}
      />
    </>
  )
}

interface CellProps {
  path: string
  index: number
  count: number
  onPress: () => void
}

function Cell({path, index, count, onPress}: CellProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const uri = useMakeApiImageUri(path)
  // Odd indexes stand on the right: 0 and 2 go left, 1 and 3 go right.
  const isRight = index % 2 === 1
  return (
    <TouchableOpacity
      accessibilityLabel={`${t('ClinicTabs.photos')} ${index + 1} / ${count}`}
      onPress={onPress}
      style={{
        width: (width - 2 * theme.screenHSpace - GAP) / 2,
        marginBottom: GAP,
        marginLeft: isRight ? GAP / 2 : 0,
      }}
    >
      <Image source={{uri}} recyclingKey={uri} style={styles.photo} />
    </TouchableOpacity>
  )
}

const useStyles = createStylesHook(colors => ({
  photo: {width: '100%', height: 100, backgroundColor: colors.extraLightGrey},
}))
