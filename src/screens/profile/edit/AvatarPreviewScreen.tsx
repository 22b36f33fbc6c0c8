import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {Image, TextButton} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'

/** A last look at a new picture. */
export function AvatarPreviewScreen() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {asset, onConfirmPreview} = useRoute<'AvatarPreview'>().params
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => <TextButton onPress={onConfirmPreview}>{t('common.select')}</TextButton>,
    })
  }, [navigation, t, onConfirmPreview])

  return (
    <View style={styles.page}>
      <Image source={{uri: asset.uri}} contentFit="contain" style={styles.picture} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  picture: {flex: 1},
})
