import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {PaymentStatus} from '@/api/schema'
import {ModalSheet, Tabs, useModal} from '@/components'
import {useTranslation} from '@/i18n'
import {type InvoicesParams, useNavigation, useRoute} from '@/scenes'
import {rem, theme} from '@/theme'
import {InvoiceInfo} from './InvoiceInfo'
import {InvoicesList} from './InvoicesList'

/** What the chosen patient has paid and still owes. */
export function InvoicesScreen() {
  const {params} = useRoute<'Invoices'>()
  // Each opening of the scene shows its invoice, also when it is the same one as before.
  const [opening, setOpening] = useState({params, count: 1})
  if (opening.params !== params) setOpening({params, count: opening.count + 1})
  return <Invoices key={opening.count} {...params} />
}

const TITLES = {All: 'Invoices.history', Unpaid: 'Invoices.unpaidBills'} as const
type Tab = keyof typeof TITLES

const toTab = (status?: PaymentStatus): Tab => (status === 'Unpaid' ? 'Unpaid' : 'All')

function Invoices({paymentStatus, invoice, clinicId}: InvoicesParams) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const [tab, setTab] = useState(() => toTab(paymentStatus))
  const [opened, setOpened] = useState(invoice)
  const {modalId, showModal, closeModal} = useModal({onClose: () => setOpened(null)})

  useEffect(() => {
    navigation.setOptions({title: t(TITLES[tab])})
  }, [navigation, t, tab])

  useEffect(() => {
    if (opened) showModal()
  }, [opened])

  return (
    <View style={styles.screen}>
      <View style={styles.tabs}>
        <Tabs
          tabs={[
            {key: 'All', title: t('Invoices.all')},
            {key: 'Unpaid', title: t('Invoices.unpaid')},
          ]}
          selectedKey={tab}
          onChangeTab={setTab}
        />
      </View>
      <InvoicesList paymentStatus={tab} clinicId={clinicId} onItemPress={setOpened} />
      <ModalSheet id={modalId}>
        {opened && (
          <InvoiceInfo
            invoiceId={opened.id}
            clinicId={opened.clinicId}
            onPay={() => {
              closeModal()
              navigation.push('PaymentWeb', {invoiceId: opened.id, clinicId: opened.clinicId})
            }}
          />
        )}
      </ModalSheet>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  tabs: {paddingHorizontal: theme.screenHSpace, paddingVertical: rem(12)},
})
