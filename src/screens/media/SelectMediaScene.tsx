import Ionicons from '@expo/vector-icons/Ionicons'
import {FlatList, StyleSheet, useWindowDimensions} from 'react-native'
import {DataLoadingError, Image, Loader, TouchableOpacity} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import type {LibraryItem} from '@/platform/photoLibrary.types'
import {useNavigation, useRoute} from '@/scenes'
import {rem, useTheme} from '@/theme'
import {EmptyListText} from './EmptyListText'
import {useLibrary} from './useLibrary'

const COLUMNS = 3
const MARGIN = rem(3)

/** Lets the patient choose a photo or video of the device. */
export function SelectMediaScene() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {bottom} = useSafeAreaInsets()
  const {width} = useWindowDimensions()
  const {assetType, popOnSelect = false, onSelectMedia} = useRoute<'SelectMedia'>().params
  const {isAllowed, items, hasFailed, readMore} = useLibrary(assetType)
  const side = (width - 8 * MARGIN) / COLUMNS

  const choose = (item: LibraryItem) => {
    if (popOnSelect && navigation.isFocused()) navigation.goBack()
    onSelectMedia({uri: item.uri, width: item.width, height: item.height})
  }

  if (isAllowed === false) {
    return <EmptyListText>{t('SelectMedia.accessToPhotosDenied')}</EmptyListText>
  }
  if (!items) return hasFailed ? <DataLoadingError onRetry={readMore} /> : <Loader fill />
  return (
    <FlatList
      data={items}
      numColumns={COLUMNS}
      keyExtractor={({id}) => id}
      renderItem={({item}) => <Tile item={item} side={side} onPress={() => choose(item)} />}
      // Also asks for more while the first pages don't fill the window.
      onEndReached={readMore}
      onEndReachedThreshold={0.5}
      ListFooterComponent={hasFailed ? <DataLoadingError onRetry={readMore} /> : null}
      contentContainerStyle={{padding: MARGIN, paddingBottom: bottom + MARGIN}}
    />
  )
}

function Tile({item, side, onPress}: {item: LibraryItem; side: number; onPress: () => void}) {
  const {colors} = useTheme()
  return (
    <TouchableOpacity
      onPress={onPress}
      style={[styles.tile, {width: side, height: side, backgroundColor: colors.extraLightGrey}]}
    >
      <Image source={{uri: item.uri}} contentFit="cover" style={styles.picture} />
      {item.isVideo && (
        <Ionicons aria-hidden name="videocam" size={30} color="white" style={styles.video} />
      )}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  tile: {margin: MARGIN, borderRadius: MARGIN, overflow: 'hidden'},
  picture: {width: '100%', height: '100%'},
  video: {position: 'absolute', top: rem(4), right: rem(4)},
})
