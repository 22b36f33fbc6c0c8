import {View} from 'react-native'
import type {VisitKind} from '@/api/schema'
import {PickerModal, Row, useModal} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, useWordWidth} from '@/theme'
import {TimeSlot} from './TimeSlot'
import {useBookingItemStyles} from './useBookingItemStyles'

interface VisitKindSelectorProps {
  visitKinds: VisitKind[]
  selected: VisitKind
  onSelect: (visitKindId: number) => void
}

/** What the patient comes for, and a way to choose another when the doctor offers more. */
export function VisitKindSelector({visitKinds, selected, onSelect}: VisitKindSelectorProps) {
  const {t} = useTranslation()
  const styles = useBookingItemStyles()
  const {modalId, isOpened, showModal, closeModal} = useModal()
  const minWidth = useWordWidth()
  const hasChoice = visitKinds.length > 1
  const title = t('DoctorSchedule.selectVisitKinds.title')

  return (
    <>
      <Row style={styles.nameRow}>
        <View style={[styles.name, {minWidth}]}>
          <AppText type="caption">{hasChoice ? title : t('common.visitKind')}</AppText>
          <AppText>{selected.name}</AppText>
        </View>
        {hasChoice && (
          <TimeSlot isChoice onPress={showModal}>
            {t('DoctorSchedule.selectVisitKinds.selectButton')}
          </TimeSlot>
        )}
      </Row>
      <View style={styles.divider} />
      {isOpened && (
        <PickerModal
          title={title}
          items={visitKinds.map(({id, name}) => ({id, name: name || String(id)}))}
          selectedItemId={selected.id}
          onSelect={onSelect}
          modalId={modalId}
          closeModal={closeModal}
        />
      )}
    </>
  )
}
