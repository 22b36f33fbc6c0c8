import {useState} from 'react'
import {View} from 'react-native'
import {
  invalidate,
  QueryKeys,
  useChosenOwner,
  useGetErrorMessage,
  useMarkIntake,
  useMmkPrescriptionsByDate,
} from '@/api'
import type {SlotIntake} from '@/api/schema'
import {
  ContentList,
  GradientButton,
  Loader,
  RefreshControl,
  TextButton,
  TouchableOpacity,
} from '@/components'
import {
  ASSIGNMENTS_INTAKE_FOOD_LINKS as FOOD_LINKS,
  ASSIGNMENTS_INTAKE_STATES as STATES,
} from '@/config/constants'
import {useOneAtATime, useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {type IntakesMarkFormParams, useNavigation, useRoute} from '@/scenes'
import {AppText, borderRadius, createStylesHook, rem, TavIcon, theme, useTheme} from '@/theme'
import {parseDate} from '@/utils/parseDate'
import {showAlert} from '@/utils/showAlert'
import {capitalize} from '@/utils/text'
import {MarkIcon} from '../MarkIcon'
import {MARK_COLORS, MARK_ICONS, MARKS, type Mark} from '../marks'
import {useMinute} from '../useMinute'

/** In the order in which the patient has made them. */
type Choices = Map<number, Mark>

const BUTTON_TEXTS = {
  [STATES.DONE]: 'intake',
  [STATES.POSTPONED]: 'postpone',
  [STATES.SKIPPED]: 'skip',
} as const

/** Tells the clinic what was taken at one time of the day, what comes later and what not at all. */
export function IntakesMarkFormScreen() {
  const {params} = useRoute<'IntakesMarkForm'>()
  const {data: owner} = useChosenOwner()
  const {drugIntake, dateTime} = params
  // What was chosen for one person or time must not be sent for another.
  return <IntakesMarkForm key={`${owner?.number}-${drugIntake?.id}-${dateTime}`} params={params} />
}

function IntakesMarkForm({params}: {params: IntakesMarkFormParams}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const navigation = useNavigation()
  const {bottom} = useSafeAreaInsets()
  const {drugIntake, ...slot} = params
  const {dateTime = '', foodLink} = drugIntake ?? slot
  const time = parseDate(dateTime)
  const now = useMinute()
  const [choices, setChoices] = useState<Choices>(new Map())
  const {data, isLoading, isFetching, error, refetch} = useMmkPrescriptionsByDate({
    date: dateTime,
    directionId: drugIntake?.id,
  })
  // Midnight asks the clinic for the whole day.
  const slots = dateTime.endsWith('000000') ? data?.filter(({date}) => date === dateTime) : data
  const intakes = slots?.flatMap(({intakes = []}) => intakes.filter(Boolean)) ?? []
  // The form also opens for tonight's dose, for yesterday's, and for one that was taken. If it said there
  // that the dose must be taken, the patient might take two.
  const isItsTime = !!time?.isSame(now, 'day') && !time.isAfter(now)
  const isDue = ({state}: SlotIntake) =>
    isItsTime && state !== STATES.DONE && state !== STATES.SKIPPED
  // What is true of all medicines is written above them, and the rest beside each.
  const areAllDue = intakes.length > 0 && intakes.every(isDue)
  const isOneMeal = intakes.every(intake => intake.foodLink === foodLink)
  const toAdvice = (isNow: boolean, meal?: string | false) =>
    [isNow && t('IntakesMarkForm.intakeNow'), meal !== FOOD_LINKS.NONE && meal]
      .filter(Boolean)
      .join(' ')
  const {send, isSending} = useSendMarks(refetch)

  const choose = (id: number, mark: Mark) => {
    if (isSending) return
    const next = new Map(choices)
    // Removed first, so that a changed choice becomes the last one.
    next.delete(id)
    if (choices.get(id) !== mark) next.set(id, mark)
    setChoices(next)
  }
  const isComplete = intakes.every(({id}) => choices.has(id))
  /** A doctor may have taken a medicine off the list since it was chosen. */
  const sendShown = () =>
    send([...choices].filter(([id]) => intakes.some(intake => intake.id === id)))

  return (
    <View style={[styles.screen, {paddingBottom: bottom + rem(16)}]}>
      <View style={styles.heading}>
        <AppText type="h4" role="heading" style={styles.title}>
          {[time?.format('HH:mm'), toAdvice(areAllDue, isOneMeal && foodLink)]
            .filter(Boolean)
            .join(', ')}
        </AppText>
        {isSending && <Loader small bare />}
      </View>
      <ContentList
        items={intakes}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => (
          <IntakeItem
            intake={item}
            advice={toAdvice(!areAllDue && isDue(item), !isOneMeal && item.foodLink)}
            currentMark={choices.get(item.id)}
            onSelect={choose}
          />
        )}
        extraData={[choices, isItsTime, areAllDue]}
        gap={rem(12)}
        isLoading={isLoading}
        error={data ? undefined : error}
        onRetry={refetch}
        refreshControl={<RefreshControl refreshing={!!data && isFetching} onRefresh={refetch} />}
      />
      {intakes.length > 0 && (
        <>
          <GradientButton
            disabled={!isComplete || isSending}
            isLoading={isSending}
            onPress={sendShown}
          >
            {t('IntakesMarkForm.confirm')}
          </GradientButton>
          <TextButton disabled={isSending} textStyle={styles.cancel} onPress={navigation.goBack}>
            {t('common.cancel')}
          </TextButton>
        </>
      )}
    </View>
  )
}

/** Sends one mark after the other. Those that have arrived stay, also when a later one fails. */
function useSendMarks(readAgain: () => unknown) {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()
  const {run} = useOneAtATime()
  const markIntake = useMarkIntake()
  const [isSending, setIsSending] = useState(false)

  const sendAll = async (marks: [number, Mark][]) => {
    for (const [id, mark] of marks) await markIntake(id, mark)
  }

  const send = (marks: [number, Mark][]) =>
    run(async () => {
      setIsSending(true)
      try {
        await sendAll(marks)
      } catch (failure) {
        showAlert(t('errors.error'), getErrorMessage(failure))
      }
      setIsSending(false)
      // Also after a failure, for the clinic may have taken a mark whose answer was lost. The dose
      // would look as if it were still to be taken.
      invalidate(QueryKeys.medicalRecords)
      readAgain()
    })
  return {send, isSending}
}

interface IntakeItemProps {
  intake: SlotIntake
  advice: string
  currentMark?: Mark
  onSelect: (id: number, mark: Mark) => void
}

function IntakeItem({intake, advice, currentMark, onSelect}: IntakeItemProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const {id, drugName, drugUnitOfMeasure, dose, state} = intake
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <AppText type="h4" style={styles.title}>
          {drugName}
        </AppText>
        <MarkIcon state={state} size={rem(20)} />
      </View>
      <AppText type="bodySecondary">{[drugUnitOfMeasure, dose].filter(Boolean).join(', ')}</AppText>
      {!!advice && <AppText>{capitalize(advice)}</AppText>}
      <View style={styles.buttons}>
        {MARKS.map(mark => {
          const isChosen = mark === currentMark
          const color = isChosen ? colors[MARK_COLORS[mark]] : undefined
          return (
            <TouchableOpacity
              key={mark}
              accessibilityState={{selected: isChosen}}
              onPress={() => onSelect(id, mark)}
              style={styles.button}
            >
              <View style={[styles.square, color !== undefined && {borderColor: color}]}>
                <TavIcon name={MARK_ICONS[mark]} size={rem(24)} color={color ?? colors.grey} />
              </View>
              <AppText type="caption" align="center" maxFontSizeMultiplier={1.3}>
                {t(`IntakesMarkForm.buttons.${BUTTON_TEXTS[mark]}`)}
              </AppText>
            </TouchableOpacity>
          )
        })}
      </View>
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  screen: {flex: 1, gap: rem(12), paddingTop: rem(16), paddingHorizontal: theme.screenHSpace},
  heading: {flexDirection: 'row', alignItems: 'center', gap: rem(8)},
  title: {flex: 1},
  cancel: {color: colors.redBrick},
  card: {
    gap: rem(4),
    padding: rem(12),
    borderRadius: borderRadius.card,
    backgroundColor: colors.extraLightBlue,
  },
  buttons: {flexDirection: 'row', marginTop: rem(8)},
  button: {flex: 1, alignItems: 'center', gap: rem(4)},
  square: {
    width: rem(44),
    height: rem(44),
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: colors.extraLightGrey,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.extraLightGrey,
  },
}))
