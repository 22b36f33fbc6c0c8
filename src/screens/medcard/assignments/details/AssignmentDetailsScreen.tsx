/*
 * Shows one prescribed medicine: how it is taken in the header, and below it a time line of days
 * with the intakes of each. The prescription is read by the id from the route, and its intakes are
 * grouped by day; that one grouping feeds both the list and the header's row about times a day. An
 * intake that is still due opens the form for marking it, while the others can't be pressed.
 */
import dayjs from 'dayjs'
import {View} from 'react-native'
import {usePrescribedDrugs} from '@/api'
import type {DrugIntake, MmkPrescribedDrug} from '@/api/schema'
import {ContentList, ContentState, InfoRow, RefreshControl, TouchableOpacity} from '@/components'
import {
  ASSIGNMENTS_INTAKE_FOOD_LINKS as FOOD_LINKS,
  ASSIGNMENTS_INTAKE_STATES as STATES,
} from '@/config/constants'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {AppText, borderRadius, createStylesHook, rem, TavIcon, theme, useTheme} from '@/theme'
import {parseDate} from '@/utils/parseDate'
import {MarkIcon} from '../MarkIcon'
import {MARK_ICONS, MARKS} from '../marks'
import {getTimesDay, groupByDay, type IntakeDay} from './groupByDay'

/** How one medicine is taken, and when. */
export function AssignmentDetailsScreen() {
  const {patientDirectionId} = useRoute<'AssignmentDetails'>().params
  // Another medicine may be opened in its place, and begins at its top.
  return <AssignmentDetails key={patientDirectionId} patientDirectionId={patientDirectionId} />
}

function AssignmentDetails({patientDirectionId}: {patientDirectionId: number}) {
  const {data, isLoading, isFetching, error, refetch} = usePrescribedDrugs({patientDirectionId})
  // The answer is a list, of which only the first entry is used; an empty list leads to the empty
  // state below.
  const prescription = data?.[0]

  // Only the lack of a prescription brings this state, so a failed refresh doesn't replace a
  // schedule that is still held. With an empty answer in hand the error isn't passed on either.
  if (!prescription) {
    return (
      <ContentState
        isEmpty
        isLoading={isLoading}
        error={data ? undefined : error}
        onRetry={refetch}
      />
    )
  }
  const days = groupByDay(prescription.drugIntakes)
  return (
    <ContentList
      items={days}
      keyExtractor={({day}) => day}
      renderItem={({item}) => <ScheduleItem item={item} />}
      withSeparators={false}
      refreshControl={<RefreshControl refreshing={isFetching} onRefresh={refetch} />}
      ListHeaderComponent={<AssignmentScheme prescription={prescription} days={days} />}
      contentContainerStyle={{padding: theme.screenHSpace}}
    />
  )
}

interface AssignmentSchemeProps {
  prescription: MmkPrescribedDrug
  days: IntakeDay[]
}

function AssignmentScheme({prescription, days}: AssignmentSchemeProps) {
  const {t} = useTranslation()
  const {drugFullName, drugTakingMethod, drugIntakes = []} = prescription
  // Three intakes of which two share a food link give two rows. The set also makes each link
  // unique, as a React key has to be. A missing link, or NONE, gives no row.
  const foodLinks = new Set(drugIntakes.map(({foodLink}) => foodLink))
  return (
    <View style={{gap: rem(8), marginBottom: rem(16)}}>
      <AppText type="h3" role="heading">
        {t('AssignmentDetails.details.scheme')}
      </AppText>
      <InfoRow label={t('AssignmentDetails.details.medicament')} text={drugFullName} />
      <InfoRow label={t('AssignmentDetails.details.takingForm')} text={drugTakingMethod} />
      {[...foodLinks].map(
        foodLink =>
          !!foodLink &&
          foodLink !== FOOD_LINKS.NONE && (
            <InfoRow
              key={foodLink}
              label={t('AssignmentDetails.details.foodLink')}
              text={foodLink}
            />
          ),
      )}
      <InfoRow
        label={t('AssignmentDetails.details.timesDay')}
        text={getTimesDay(days) || undefined}
        separator={false}
      />
      <AppText type="h3" role="heading">
        {t('AssignmentDetails.details.schedule')}
      </AppText>
    </View>
  )
}

/** One day on the time line from the first to the last. */
function ScheduleItem({item: {day, intakes}}: {item: IntakeDay}) {
  const {locale} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const date = parseDate(day)
  const today = dayjs().startOf('day')
  // The marker is coloured once the day has come, the line beneath it only when the day is over.
  // On 10 May the marker of the 10th is coloured and its line is still grey, while the 9th has
  // both coloured and the 11th neither. A day without a readable date counts as still to come.
  const hasCome = !!date && !date.isAfter(today)
  const isPast = !!date && date.isBefore(today)

  return (
    <View>
      <View style={styles.dayLine}>
        <View
          style={[styles.marker, {backgroundColor: hasCome ? colors.basedBlue : colors.lightGrey}]}
        />
        <AppText style={styles.date}>{date?.locale(locale).format('D MMMM YYYY')}</AppText>
      </View>
      <View style={styles.intakes}>
        <View
          style={[styles.line, {backgroundColor: isPast ? colors.basedBlue : colors.lightGrey}]}
        />
        {intakes.map(intake => (
          <ScheduleIntakeItem key={intake.id} drugIntake={intake} />
        ))}
      </View>
    </View>
  )
}

function ScheduleIntakeItem({drugIntake}: {drugIntake: DrugIntake}) {
  const {colors} = useTheme()
  const styles = useStyles()
  const navigation = useNavigation()
  const {dateTime, dose, state} = drugIntake
  const isCurrent = state === STATES.CURRENT
  // Both states can still be marked, so both open the form. The current one also stands out by its
  // colour and by faded icons of the marks on offer; these are no buttons of their own, as the
  // press belongs to the whole row.
  const isDue = isCurrent || state === STATES.ACTIVE

  return (
    <TouchableOpacity
      enabled={isDue}
      accessibilityRole={isDue ? 'button' : 'none'}
      onPress={() => navigation.navigate('IntakesMarkForm', {drugIntake})}
      style={[
        styles.intake,
        isCurrent && styles.current,
        state === STATES.SKIPPED && {backgroundColor: colors.redLight},
      ]}
    >
      <AppText type="h3" style={isCurrent ? styles.light : styles.time}>
        {parseDate(dateTime)?.format('HH:mm')}
      </AppText>
      <AppText type="h3" style={[styles.dose, isCurrent && styles.light]}>
        {dose}
      </AppText>
      {isCurrent &&
        MARKS.map(mark => (
          <TavIcon
            key={mark}
            name={MARK_ICONS[mark]}
            size={ICON_SIZE}
            style={[styles.light, styles.offered]}
          />
        ))}
      <MarkIcon state={state} size={ICON_SIZE} />
    </TouchableOpacity>
  )
}

const ICON_SIZE = rem(24)

const useStyles = createStylesHook(colors => ({
  dayLine: {flexDirection: 'row', alignItems: 'center', gap: rem(8), marginBottom: rem(8)},
  marker: {width: rem(14), height: rem(14), borderRadius: rem(7)},
  date: {fontSize: rem(12)},
  intakes: {gap: rem(8), paddingLeft: rem(22), paddingBottom: rem(16)},
  line: {position: 'absolute', top: -rem(8), bottom: 0, left: rem(6.5), width: 1},
  intake: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(16),
    padding: rem(15),
    borderRadius: borderRadius.card,
    backgroundColor: colors.extraLightBlue,
  },
  current: {backgroundColor: colors.basedBlue},
  time: {color: colors.grey},
  dose: {flex: 1},
  light: {color: colors.white},
  offered: {opacity: 0.4},
}))
