import {useEffect, useEffectEvent} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {GradientButton, Loader, ModalSheet, TextButton, useModal, useSheetSpace} from '@/components'
import brandConfig from '@/config/brandConfig'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, brandStyles, rem, useTheme} from '@/theme'
import {useCreateInvoice} from './useCreateInvoice'

interface PayButtonProps {
  visitId: number
  clinicId?: number
  small?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** Pays a visit: by its invoices, or on the one payment page that a brand has. */
export function PayButton({visitId, clinicId, small = false, disabled, style}: PayButtonProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  const {isWaiting, createInvoice, cancel} = useCreateInvoice(visitId, clinicId)
  const {modalId, showModal, closeModal} = useModal({onClose: cancel})

  const {minContentHeight: minHeight} = useSheetSpace()
  const followWaiting = useEffectEvent(() => (isWaiting ? showModal() : closeModal()))
  useEffect(() => {
    followWaiting()
  }, [isWaiting])

  const pay = () => {
    const ownPage = brandConfig.custom_payment_web_props
    if (ownPage) navigation.push('PaymentWeb', ownPage)
    else createInvoice()
  }

  return (
    <>
      {small ? (
        <TextButton
          disabled={disabled}
          onPress={pay}
          textStyle={{color: colors.staticWhite}}
          style={[
            styles.small,
            {backgroundColor: colors.redBrick},
            style,
            brandStyles.visitEventItem?.payButton,
          ]}
        >
          {t('VisitsList.pay')}
        </TextButton>
      ) : (
        <GradientButton isAccent disabled={disabled} onPress={pay} style={style}>
          {t('VisitsList.pay')}
        </GradientButton>
      )}
      <ModalSheet id={modalId}>
        <View style={[styles.sheet, {minHeight}]}>
          <Loader />
          <AppText type="h4" align="center">
            {t('InvoiceCreate.text')}
          </AppText>
        </View>
      </ModalSheet>
    </>
  )
}

const styles = StyleSheet.create({
  small: {minHeight: rem(25), paddingVertical: rem(4), borderRadius: rem(4)},
  sheet: {justifyContent: 'center', gap: rem(16), paddingHorizontal: rem(24)},
})
