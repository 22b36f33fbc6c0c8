/*
 * Turns a record into an event row that opens the record's screen when pressed, with a review
 * button or a note that the review is done.
 */
import {useClinicTitle} from '@/api'
import type {MmkHeader} from '@/api/schema'
import {EventItem} from '@/components'
import {useNavigation} from '@/scenes'
import {formatDoctorName} from '@/utils/doctors'
import {AddMmkReview} from './AddMmkReview'

interface MmkItemProps {
  item: MmkHeader
  isReviewed: boolean
  /** Absent where the clinic wants no reviews. */
  onReview?: (record: MmkHeader) => void
}

/** A record in the list of them. */
export function MmkItem({item, isReviewed, onReview}: MmkItemProps) {
  // An empty webName also gives way to the name of the record type, hence `||` and not `??`.
  const {id, clinicId, dateTime, doctor, webName, recordType} = item
  const navigation = useNavigation()
  // Without onReview the row gets no action, not even the note. The compact form asks for no
  // stars, so the record alone is passed on.
  return (
    <EventItem
      date={dateTime}
      recordTypeName={webName || recordType?.name}
      title={formatDoctorName(doctor)}
      place={useClinicTitle(clinicId)}
      onPress={() =>
        navigation.navigate('RecordInfo', {recordId: id, clinicId, doctorId: doctor?.id})
      }
      action={
        onReview && <AddMmkReview compact isReviewed={isReviewed} onRate={() => onReview(item)} />
      }
    />
  )
}
