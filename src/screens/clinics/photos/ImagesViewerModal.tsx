import {useLayoutEffect, useState} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {makeApiImageUri} from '@/api'
import {CloseButton, Image, ModalWindow} from '@/components'
import {useSafeAreaInsets, useSettledScroll} from '@/hooks'
import {useTranslation} from '@/i18n'
import {rem} from '@/theme'
import {Controls} from './Controls'

interface ImagesViewerModalProps {
  /** The pictures' places on the server. */
  paths: string[]
  /** The picture to begin with; the viewer is closed without one. */
  openedIndex?: number
  onClose: () => void
}

/** Pictures over the whole screen, one at a time. */
export function ImagesViewerModal({paths, openedIndex, onClose}: ImagesViewerModalProps) {
  // The picture stays while the window fades away.
  const [shownIndex, setShownIndex] = useState(0)
  if (openedIndex !== undefined && openedIndex !== shownIndex) setShownIndex(openedIndex)

  return (
    <ModalWindow isVisible={openedIndex !== undefined} onBack={onClose}>
      <Viewer key={shownIndex} paths={paths} initialIndex={shownIndex} onClose={onClose} />
    </ModalWindow>
  )
}

interface ViewerProps {
  paths: string[]
  initialIndex: number
  onClose: () => void
}

function Viewer({paths, initialIndex, onClose}: ViewerProps) {
  const {t} = useTranslation()
  const {top, bottom} = useSafeAreaInsets()
  const {width, height} = useWindowDimensions()
  const [position, setPosition] = useState(initialIndex)
  const {scrollProps, scrollTo, isReady} = useSettledScroll({
    horizontal: true,
    snapTo: width,
    isPaged: true,
    onSettled: offset => setPosition(Math.round(offset / width)),
  })

  // Also after the phone was turned.
  useLayoutEffect(() => {
    if (isReady) scrollTo(position * width, {isAnimated: false})
  }, [isReady, width])

  // The position changes at once: the next press may come while the picture still moves.
  const moveTo = (index: number) => {
    setPosition(index)
    scrollTo(index * width)
  }

  return (
    <View style={[styles.veil, {paddingTop: top, paddingBottom: bottom + rem(25)}]}>
      <CloseButton size={rem(18)} isOnDark onPress={onClose} style={styles.close} />
      <ScrollView
        {...scrollProps}
        showsHorizontalScrollIndicator={false}
        style={[styles.pages, {height: height - top - bottom - 100}]}
      >
        {paths.map((path, index) => (
          <View key={path} style={{width}}>
            {/* The others are read when they come near. */}
            {Math.abs(index - position) <= 1 && (
              <Image
                source={{uri: makeApiImageUri(path)}}
                contentFit="contain"
                accessibilityLabel={`${t('ClinicTabs.photos')} ${index + 1}`}
                style={styles.image}
              />
            )}
          </View>
        ))}
      </ScrollView>
      <Controls position={position} count={paths.length} onMove={moveTo} />
    </View>
  )
}

const styles = StyleSheet.create({
  veil: {flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  close: {alignSelf: 'flex-end', marginTop: rem(10), marginRight: rem(20)},
  pages: {flexGrow: 0, flexShrink: 1},
  image: {width: '100%', height: '100%'},
})
