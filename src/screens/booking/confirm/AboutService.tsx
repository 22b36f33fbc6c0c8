import {View} from 'react-native'
import {FlatButton, ModalSheet, TextButton, useModal, useModalSheetStyles} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, useCommonStyles} from '@/theme'

/** Tells in a sheet what a kind of visit includes. */
export function AboutService({description}: {description: string}) {
  const {t} = useTranslation()
  const {contentHorizontalPadding} = useCommonStyles()
  const {doneButton} = useModalSheetStyles()
  const {modalId, showModal, closeModal} = useModal()

  return (
    <>
      <TextButton onPress={showModal}>{t('ConfirmVisit.aboutService')}</TextButton>
      <ModalSheet id={modalId}>
        <View style={contentHorizontalPadding}>
          <AppText type="caption">{description}</AppText>
        </View>
        <View style={doneButton}>
          <FlatButton onPress={closeModal}>{t('common.gotIt')}</FlatButton>
        </View>
      </ModalSheet>
    </>
  )
}
