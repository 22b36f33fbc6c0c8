import {useChosenOwner, useInvoiceListInfinite} from '@/api'
import type {InvoiceSummary, PaymentStatus} from '@/api/schema'
import {ContentList, usePagedList} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {rem, theme} from '@/theme'
import {InvoiceItem} from './InvoiceItem'

interface InvoicesListProps {
  paymentStatus: PaymentStatus
  /** the patient's first clinic without it */
  clinicId?: number
  onItemPress: (invoice: InvoiceSummary) => void
}

export function InvoicesList({paymentStatus, clinicId, onItemPress}: InvoicesListProps) {
  const {t} = useTranslation()
  const {bottom} = useSafeAreaInsets()
  const owner = useChosenOwner()
  const clinic = clinicId ?? owner.data?.clinicIds[0]
  const invoices = useInvoiceListInfinite(
    {paymentStatus, mmkId: owner.data?.number || undefined, clinicId: clinic},
    {enabled: !!owner.data && clinic !== undefined},
  )
  const {items, listProps} = usePagedList(invoices, {
    isWaiting: owner.isFetching,
    waitingError: owner.error,
    onRetryWaiting: owner.refetch,
  })

  return (
    <ContentList
      key={JSON.stringify([paymentStatus, owner.data?.number, clinic])}
      {...listProps}
      items={items}
      keyExtractor={({id, clinicId}) => `${id}_${clinicId}`}
      renderItem={({item}) => <InvoiceItem invoice={item} onPress={onItemPress} />}
      gap={rem(12)}
      emptyListText={t('Invoices.emptyListText')}
      contentContainerStyle={{
        paddingHorizontal: theme.screenHSpace,
        paddingBottom: bottom + rem(16),
      }}
    />
  )
}
