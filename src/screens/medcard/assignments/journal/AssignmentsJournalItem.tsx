import {View} from 'react-native'
import {useActiveDrugNames, useMmkPrescriptionsByDate} from '@/api'
import type {IntakeSlot, SlotIntake} from '@/api/schema'
import {TouchableOpacity} from '@/components'
import {
  ASSIGNMENTS_DATE_TIME_STATES,
  ASSIGNMENTS_INTAKE_FOOD_LINKS as FOOD_LINKS,
} from '@/config/constants'
import {useNavigation} from '@/scenes'
import {
  AppText,
  borderRadius,
  createStylesHook,
  type IconName,
  rem,
  TavIcon,
  useTheme,
} from '@/theme'
import {lookUp} from '@/utils/lookUp'
import {parseDate} from '@/utils/parseDate'
import {MarkIcon} from '../MarkIcon'
import {useMinute} from '../useMinute'
import {
  type CreationType,
  filterPrescriptionsByCreationType,
  groupByFoodLink,
  selectAssignmentsJournalDateTimeState,
} from './journalRules'

const FOOD_ICONS: Record<string, IconName> = {
  [FOOD_LINKS.BEFORE]: 'food-link-before',
  [FOOD_LINKS.DURING]: 'food-link-during',
  [FOOD_LINKS.AFTER]: 'food-link-after',
}

interface AssignmentsJournalItemProps {
  /** as the answer for the whole day has it */
  slot: IntakeSlot
  /** when that answer came */
  dayReadAt: number
  creationType: CreationType
}

/** One time of the day, with what is taken then. */
export function AssignmentsJournalItem({
  slot,
  dayReadAt,
  creationType,
}: AssignmentsJournalItemProps) {
  const styles = useStyles()
  const now = useMinute()
  const dateTime = slot.date
  const {data, readAt} = useMmkPrescriptionsByDate({date: dateTime})
  // The newer answer counts, for one of the two reads may fail: what has been taken would look as if
  // it were still to be taken, or the time as if there were nothing to take.
  const slots = slot.intakes && dayReadAt >= readAt ? [slot] : data
  const groups = groupByFoodLink(filterPrescriptionsByCreationType(slots, creationType))
  const time = parseDate(dateTime)
  const state = time && selectAssignmentsJournalDateTimeState(time, now)
  const isNow = state === ASSIGNMENTS_DATE_TIME_STATES.CURRENT

  return (
    <View
      style={[
        styles.row,
        isNow && styles.now,
        state === ASSIGNMENTS_DATE_TIME_STATES.PAST && styles.past,
      ]}
    >
      <AppText type="h3" hasLittleSpace style={[styles.time, isNow && styles.light]}>
        {time?.format('HH:mm')}
      </AppText>
      <View style={styles.groups}>
        {groups.map(([foodLink, intakes], index) => (
          <FoodLinkItem
            key={foodLink}
            dateTime={dateTime}
            foodLink={foodLink}
            intakes={intakes}
            isFirst={index === 0}
            inverted={isNow}
          />
        ))}
      </View>
    </View>
  )
}

interface FoodLinkItemProps {
  dateTime: string
  foodLink: string
  intakes: SlotIntake[]
  isFirst: boolean
  inverted: boolean
}

/** What is taken together. A press opens the form in which it is marked. */
function FoodLinkItem({dateTime, foodLink, intakes, isFirst, inverted}: FoodLinkItemProps) {
  const {colors} = useTheme()
  const styles = useStyles()
  const navigation = useNavigation()
  const {names, hasNone} = useActiveDrugNames()
  const icon = lookUp(FOOD_ICONS, foodLink)
  const light = inverted && styles.light

  return (
    <TouchableOpacity
      enabled={!hasNone}
      onPress={() => navigation.navigate('IntakesMarkForm', {dateTime, foodLink})}
      style={[styles.group, !isFirst && styles.nextGroup]}
    >
      {foodLink !== FOOD_LINKS.NONE && (
        <View style={styles.line}>
          {icon && <TavIcon name={icon} style={[styles.foodIcon, light]} />}
          <AppText type="h4" hasLittleSpace style={light}>
            {foodLink}
          </AppText>
        </View>
      )}
      {intakes.map(({id, drugName, state}) => (
        <View key={id} style={styles.line}>
          <AppText hasLittleSpace style={[styles.drug, light]}>
            {drugName || names.get(id)}
          </AppText>
          <MarkIcon
            state={state}
            size={rem(20)}
            color={inverted ? colors.white : colors.basedBlue}
          />
        </View>
      ))}
    </TouchableOpacity>
  )
}

const useStyles = createStylesHook(colors => ({
  row: {
    flexDirection: 'row',
    borderRadius: borderRadius.card,
    backgroundColor: colors.extraLightBlue,
  },
  now: {backgroundColor: colors.basedBlue},
  past: {opacity: 0.65},
  light: {color: colors.white},
  // Equally wide for every time, so that the lines beside them are aligned.
  time: {minWidth: rem(80), padding: rem(12)},
  groups: {flex: 1, borderLeftWidth: 1, borderColor: colors.white},
  group: {gap: rem(4), padding: rem(12)},
  nextGroup: {borderTopWidth: 1, borderColor: colors.white},
  line: {flexDirection: 'row', alignItems: 'center', gap: rem(8)},
  drug: {flex: 1},
  foodIcon: {fontSize: rem(20), color: colors.black},
}))
