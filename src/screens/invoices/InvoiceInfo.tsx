import {useEffect, useRef} from 'react'
import {ScrollView, useWindowDimensions, View} from 'react-native'
import {useAppInfo, useChosenOwner, useInvoice} from '@/api'
import type {InvoiceService} from '@/api/schema'
import {
  ContentState,
  FlatButton,
  ListSeparator,
  RecordNotFound,
  Row,
  useSheetSpace,
} from '@/components'
import {useListIndicatorStyle, useParsedDate} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppText, createStylesHook, rem, theme, useWordWidth} from '@/theme'

interface InvoiceInfoProps {
  invoiceId: number
  /** the patient's first clinic without it */
  clinicId?: number
  onPay: () => void
}

/** One invoice with its services. A sheet can't open scenes, so the screen opens the payment. */
export function InvoiceInfo({invoiceId, clinicId, onPay}: InvoiceInfoProps) {
  const {t, locale, toCurrency} = useTranslation()
  const styles = useStyles()
  const {minContentHeight: minHeight} = useSheetSpace()
  const minWidth = useWordWidth()
  const {appInfo} = useAppInfo()
  const owner = useChosenOwner()
  const read = useInvoice(
    {
      invoiceId: String(invoiceId),
      clinicId: clinicId ?? owner.data?.clinicIds[0],
      mmkId: owner.data?.number || undefined,
    },
    {enabled: !!owner.data},
  )
  const {data: invoice, isFetching, error, refetch} = read
  const date = useParsedDate(invoice?.date)?.locale(locale)

  if (!invoice) {
    return (
      <View style={{minHeight}}>
        <ContentState
          isLoading={isFetching || owner.isFetching}
          error={error ?? owner.error}
          onRetry={owner.data ? refetch : owner.refetch}
          isEmpty
          EmptyComponent={RecordNotFound}
        />
      </View>
    )
  }
  const {number, sum, isPaid, canBePaid, paymentStatusInfo, servs = []} = invoice
  const isPayable = !!appInfo?.isPaymentsEnabled && !isPaid && !!canBePaid

  return (
    <View style={[styles.sheet, {minHeight}]}>
      <View style={styles.invoice}>
        <Row alignItems="flex-start" style={styles.top}>
          <View style={[styles.name, {minWidth}]}>
            <AppText type="h3">{`${t('Invoices.scoreTitle')} №${number ?? ''}`}</AppText>
            <AppText type="bodySecondary">{date?.format('DD MMMM YYYY')}</AppText>
          </View>
          {sum !== undefined && <AppText type="h1">{`${toCurrency(sum)} ₽`}</AppText>}
        </Row>
        <ListSeparator />
        <Services services={servs} />
        <Row>
          <AppText>{t('Invoices.status')}</AppText>
          <AppText type="h4">{t(isPaid ? 'Invoices.paid' : 'Invoices.notPaid')}</AppText>
        </Row>
        {!isPaid && !isPayable && !!paymentStatusInfo && (
          <AppText type="bodySecondary">{paymentStatusInfo}</AppText>
        )}
      </View>
      {isPayable && (
        <FlatButton isAccent onPress={onPay}>
          {sum === undefined ? t('Invoices.payBill') : `${t('Invoices.payBill')} ${sum} ₽`}
        </FlatButton>
      )}
    </View>
  )
}

/** They scroll by themselves, so that sum and button stay in sight. */
function Services({services}: {services: InvoiceService[]}) {
  const styles = useStyles()
  const {height} = useWindowDimensions()
  const indicatorStyle = useListIndicatorStyle()
  const list = useRef<ScrollView>(null)

  useEffect(() => {
    // Otherwise nothing shows that there are more services below.
    const timer = setTimeout(() => list.current?.flashScrollIndicators(), 500)
    return () => clearTimeout(timer)
  }, [services])

  return (
    <ScrollView
      ref={list}
      nestedScrollEnabled
      indicatorStyle={indicatorStyle}
      style={{maxHeight: height / 2}}
      contentContainerStyle={styles.services}
    >
      {services.map(service => (
        <DetailItem key={`invoice-item-${service.billDetPayId}`} service={service} />
      ))}
    </ScrollView>
  )
}

function DetailItem({service}: {service: InvoiceService}) {
  const {t, toCurrency} = useTranslation()
  const styles = useStyles()
  const minWidth = useWordWidth()
  const {servInfo = '', count = 1, price, servCancelled} = service
  return (
    <Row alignItems="flex-start" style={styles.service}>
      <AppText style={[styles.name, {minWidth}, servCancelled && styles.cancelledName]}>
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
  sheet: {
    justifyContent: 'space-between',
    gap: rem(24),
    paddingHorizontal: theme.screenHSpace,
    paddingBottom: rem(8),
  },
  invoice: {gap: rem(16)},
  top: {flexWrap: 'wrap', gap: rem(12)},
  services: {gap: rem(12)},
  service: {flexWrap: 'wrap', columnGap: rem(12)},
  name: {flex: 1},
  cancelledName: {color: colors.grey, textDecorationLine: 'line-through'},
  cancelled: {color: colors.redBrick},
}))
