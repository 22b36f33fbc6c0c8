import {ScrollView, useWindowDimensions, View} from 'react-native'
import {useAppInfo, useChosenOwner, useInvoice} from '@/api'
import type {InvoiceService} from '@/api/schema'
import {ContentState, FlatButton, ListSeparator, Row} from '@/components'
import {useListIndicatorStyle, useParsedDate} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppText, createStylesHook, rem, theme} from '@/theme'

interface InvoiceInfoProps {
  invoiceId: number
  clinicId?: number
  onPay: () => void
}

/** One invoice with its services. It lies in a sheet, which knows no scene: the screen pays. */
export function InvoiceInfo({invoiceId, clinicId, onPay}: InvoiceInfoProps) {
  const {t, locale, toCurrency} = useTranslation()
  const styles = useStyles()
  const {height} = useWindowDimensions()
  const indicatorStyle = useListIndicatorStyle()
  const {appInfo} = useAppInfo()
  const owner = useChosenOwner().data
  const read = useInvoice({
    invoiceId: String(invoiceId),
    clinicId,
    mmkId: owner?.number || undefined,
  })
  const {data: invoice, isFetching, error, refetch} = read
  const date = useParsedDate(invoice?.date)?.locale(locale)

  if (!invoice) {
    return <ContentState isLoading={isFetching} error={error} onRetry={refetch} isEmpty />
  }
  const {number, sum = 0, isPaid, canBePaid, paymentStatusInfo, servs = []} = invoice
  const isPayable = !!appInfo?.isPaymentsEnabled && !isPaid && !!canBePaid

  return (
    <View style={styles.sheet}>
      <Row alignItems="flex-start">
        <View>
          <AppText type="h3">{`${t('Invoices.scoreTitle')} №${number ?? ''}`}</AppText>
          <AppText type="bodySecondary">{date?.format('DD MMMM YYYY')}</AppText>
        </View>
        <AppText type="h1">{`${toCurrency(sum)} ₽`}</AppText>
      </Row>
      <ListSeparator />
      <ScrollView
        nestedScrollEnabled
        indicatorStyle={indicatorStyle}
        style={{maxHeight: height / 2}}
        contentContainerStyle={styles.services}
      >
        {servs.map(service => (
          <DetailItem key={`invoice-item-${service.billDetPayId}`} service={service} />
        ))}
      </ScrollView>
      <Row>
        <AppText>{t('Invoices.status')}</AppText>
        <AppText type="h4">{t(isPaid ? 'Invoices.paid' : 'Invoices.notPaid')}</AppText>
      </Row>
      {!isPaid && !isPayable && !!paymentStatusInfo && (
        <AppText type="bodySecondary">{paymentStatusInfo}</AppText>
      )}
      {isPayable && (
        <FlatButton isAccent onPress={onPay}>
          {`${t('Invoices.payBill')} ${invoice.sum} ₽`}
        </FlatButton>
      )}
    </View>
  )
}

function DetailItem({service}: {service: InvoiceService}) {
  const {t, toCurrency} = useTranslation()
  const styles = useStyles()
  const {servInfo = '', count = 1, price, servCancelled} = service
  return (
    <Row alignItems="flex-start" style={styles.service}>
      <AppText style={[styles.name, servCancelled && styles.cancelledName]}>
        {count > 1 ? `${servInfo} x${count}` : servInfo}
      </AppText>
      {servCancelled ? (
        <AppText style={styles.cancelled}>{t('Invoices.cancelled')}</AppText>
      ) : (
        !!price && <AppText>{`${toCurrency(price)} ₽`}</AppText>
      )}
    </Row>
  )
}

const useStyles = createStylesHook(colors => ({
  sheet: {gap: rem(16), padding: theme.screenHSpace, paddingBottom: rem(24)},
  services: {gap: rem(12)},
  service: {gap: rem(12)},
  name: {flex: 1},
  cancelledName: {color: colors.grey, textDecorationLine: 'line-through'},
  cancelled: {color: colors.redBrick},
}))
