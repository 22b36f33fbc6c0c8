import {View} from 'react-native'
import {formatDisplayDate, useAppInfo} from '@/api'
import type {InvoiceSummary} from '@/api/schema'
import {GradientButton, Row, TouchableOpacity} from '@/components'
import {useParsedDate} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, borderRadius, createStylesHook, rem} from '@/theme'

interface InvoiceItemProps {
  invoice: InvoiceSummary
  onPress: (invoice: InvoiceSummary) => void
}

export function InvoiceItem({invoice, onPress}: InvoiceItemProps) {
  const {t, locale, toCurrency} = useTranslation()
  const styles = useStyles()
  const {number, sum = 0, isPaid} = invoice
  const date = useParsedDate(invoice.date)?.locale(locale)

  return (
    <View style={styles.card}>
      <TouchableOpacity onPress={() => onPress(invoice)} style={styles.invoice}>
        <Row style={styles.top}>
          <AppText type="h4" style={styles.name}>
            {`${t('Invoices.scoreTitle')} №${number ?? ''}`}
          </AppText>
          <AppText type="h4" style={!isPaid && styles.due}>
            {`${toCurrency(sum)} ₽`}
          </AppText>
        </Row>
        <AppText type="bodySecondary">{date ? formatDisplayDate(date) : ''}</AppText>
        <AppText type="bodySecondary" style={styles.status}>
          {t(isPaid ? 'Invoices.paid' : 'Invoices.notPaid')}
        </AppText>
      </TouchableOpacity>
      <PayAction invoice={invoice} />
    </View>
  )
}

/** Not inside the button that opens the invoice, or one press would do both. */
function PayAction({invoice: {id, clinicId, isPaid, canBePaid}}: {invoice: InvoiceSummary}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const styles = useStyles()
  const {appInfo} = useAppInfo()
  if (!appInfo?.isPaymentsEnabled || isPaid || !canBePaid) return null

  return (
    <GradientButton
      isSmall
      isAccent
      isGradient={false}
      withShadow={false}
      onPress={() => {
        if (id && clinicId) navigation.push('PaymentWeb', {invoiceId: id, clinicId})
      }}
      style={styles.pay}
    >
      {t('Invoices.payAction')}
    </GradientButton>
  )
}

const useStyles = createStylesHook(colors => ({
  card: {borderRadius: borderRadius.card, backgroundColor: colors.extraLightBlue},
  invoice: {gap: rem(4), padding: rem(16)},
  top: {gap: rem(12)},
  name: {flexShrink: 1},
  due: {color: colors.redBrick},
  status: {lineHeight: rem(32)},
  pay: {position: 'absolute', right: rem(16), bottom: rem(16)},
}))
