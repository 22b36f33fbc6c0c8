/*
 * Loads one medical record and shows its doctor, details, files and review. The route's ids go to
 * useMmkRecord, and until both the record and its data are there, ContentState stands in. Whether
 * that works out is also reported to the store review service. Pressing a file builds an address
 * with the current token and opens the attachment screen, while the stars open the review sheet
 * with the rating chosen here.
 */
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {makeApiImageUri, useMmkRecord} from '@/api'
import type {MmkFile, MmkHeader} from '@/api/schema'
import {Avatar, ContentState, InfoRow, RecordNotFound, ScreenContainer} from '@/components'
import {useOneAtATime, useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {type RecordInfoParams, useNavigation, useRoute} from '@/scenes'
import {storeReviewService} from '@/screens/storeReview'
import {getSession} from '@/storage/session'
import {rem} from '@/theme'
import {formatDoctorName} from '@/utils/doctors'
import {parseDate} from '@/utils/parseDate'
import {PatientRow} from '../PatientRow'
import {AddMmkReview} from './AddMmkReview'
import {FileItem} from './FileItem'
import {ReviewSheet} from './ReviewSheet'
import {useReviewSheet} from './useReviewSheet'

/** One medical record with its files. */
export function RecordInfoScreen() {
  const {params} = useRoute<'RecordInfo'>()
  // Another record may be opened in this scene, and must show nothing of the former one.
  return <RecordInfo key={`${params.recordId}-${params.clinicId}`} {...params} />
}

function RecordInfo(params: RecordInfoParams) {
  const {record, recordData, isLoading, error, refetch} = useMmkRecord(params)
  // Both parts are needed: the header gives the doctor and date, the data gives the files. With
  // one of them missing the content isn't drawn.
  const isComplete = !!record && !!recordData
  useExperience(isComplete, !!error)

  if (isComplete) {
    return <RecordContent record={record} files={recordData.files ?? []} params={params} />
  }
  // Whatever gets here has no complete record, so isEmpty needs no condition; loading and error
  // are passed along to tell those cases apart.
  return (
    <ContentState
      isLoading={isLoading}
      error={error}
      onRetry={refetch}
      isEmpty
      EmptyComponent={RecordNotFound}
    />
  )
}

/** A record that opens is a good experience with the app, one that fails a bad one. */
function useExperience(isShown: boolean, hasFailed: boolean) {
  // A shown record wins over an error, so a complete record whose refresh fails still counts as
  // 0.5. While loading the weight is 0, and nothing is tracked.
  const weight = isShown ? 0.5 : hasFailed ? -0.5 : 0
  // Runs when the weight changes, not on each render. A record that fails and then opens after a
  // retry is tracked twice, with -0.5 and then 0.5.
  useEffect(() => {
    if (weight) storeReviewService.trackEvent({weight})
  }, [weight])
}

interface RecordContentProps {
  record: MmkHeader
  files: MmkFile[]
  params: RecordInfoParams
}

function RecordContent({record, files, params: {clinicId}}: RecordContentProps) {
  const {t, locale} = useTranslation()
  const {bottom} = useSafeAreaInsets()
  const navigation = useNavigation()
  const openFile = useOpenFile(clinicId)
  const review = useReviewSheet()
  const {doctor, specializationName, recordType, dateTime} = record
  // Stays undefined for a date that can't be parsed, and the row then gets no text. The locale
  // gives the month its name in the patient's language.
  const date = parseDate(dateTime)?.locale(locale)

  return (
    <ScreenContainer scrollable contentContainerStyle={{paddingBottom: bottom + rem(32)}}>
      <PatientRow />
      {doctor && (
        <InfoRow
          label={t('doctor')}
          text={formatDoctorName(doctor)}
          icon={<Avatar url={doctor.photoUrl} />}
          // A cabinet has no page of its own.
          onPress={
            doctor.id
              ? () => navigation.navigate('Doctor', {doctorId: doctor.id, clinicId})
              : undefined
          }
        />
      )}
      <InfoRow label={t('specialization')} text={specializationName} />
      <InfoRow label={t('RecordInfo.type')} text={recordType?.name} />
      <InfoRow
        label={t('RecordInfo.date')}
        text={date?.format('DD MMMM, HH:mm')}
        separator={false}
      />
      {files.length > 0 && (
        <View style={styles.files}>
          {files.map(file => (
            <FileItem key={file.id} file={file} onPress={openFile} />
          ))}
        </View>
      )}
      {review.isOffered && (
        <View style={styles.review}>
          <AddMmkReview
            isReviewed={review.isReviewed(record)}
            rating={review.rating}
            onRate={rating => review.open(record, rating)}
          />
        </View>
      )}
      <ReviewSheet {...review.sheetProps} />
    </ScreenContainer>
  )
}

function useOpenFile(clinicId?: number) {
  const navigation = useNavigation()
  const {run} = useOneAtATime()

  // The session is read asynchronously, so a second press can come before the scene changes. The
  // whole job goes through `run`, so that it isn't started twice at once.
  return ({id, name = '', extension = '', createUTC}: MmkFile) =>
    run(async () => {
      const query = new URLSearchParams({fileId: String(id)})
      // The ids in the query also name the copy on the device: fileId 42 and clinicId 7 give
      // `file_42_7`. Without a clinic the name comes from a hash of the address.
      if (clinicId !== undefined) query.set('clinicId', String(clinicId))
      // Read at the press and not when the screen opens, as the token may have been renewed in
      // between.
      const {authToken} = await getSession()
      const fileUrl = makeApiImageUri(`/mmk/file?${query}`, authToken, false)
      if (!fileUrl) return
      const created = parseDate(createUTC)
      // A missing date or name is dropped before joining, so a file `scan` without a date is
      // called `scan`, with no stray underscore.
      const fileName = [created?.format('YYYY-MM-DD_HH:mm:ss'), name]
      // The extension travels apart from the name: the next scene chooses the viewer by it, and
      // adds it to a saved copy whose name doesn't end with it.
      navigation.navigate('AttachmentView', {
        fileUrl,
        fileName: fileName.filter(Boolean).join('_'),
        fileExtension: extension,
      })
    })
}

const styles = StyleSheet.create({files: {marginTop: rem(16)}, review: {marginTop: rem(24)}})
