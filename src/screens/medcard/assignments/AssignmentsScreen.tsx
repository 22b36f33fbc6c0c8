/*
 * Lets the patient switch between four views of the assignments through a row of buttons. Three of
 * them are the same journal with a different creation type; the fourth is the list. The chosen
 * view is held here, outside the part that is mounted anew each day, so the choice outlives
 * midnight.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ASSIGNMENTS_CREATION_TYPES} from '@/config/constants'
import {useToday} from '@/hooks'
import {useTranslation} from '@/i18n'
import {rem, theme} from '@/theme'
import {ButtonGroup} from '../ButtonGroup'
import {AssignmentsJournal} from './journal/AssignmentsJournal'
import {AssignmentsList} from './list/AssignmentsList'

const VIEW_TYPES = ['journal', 'list', 'my', 'doctor'] as const
type ViewType = (typeof VIEW_TYPES)[number]

const {ALL, MY, DOCTOR} = ASSIGNMENTS_CREATION_TYPES
/**
 * The list has no entry, as it is drawn without a creation type; the check in the markup keeps
 * 'list' from being looked up.
 */
const CREATION_TYPES = {journal: ALL, my: MY, doctor: DOCTOR}

/** What the patient takes: day by day, or course by course. */
export function AssignmentsScreen() {
  const {t} = useTranslation()
  const today = useToday()
  // Pressing the marked button sets undefined, and then neither the journal nor the list is shown.
  const [viewType, setViewType] = useState<ViewType | undefined>('journal')

  return (
    <View style={styles.screen}>
      <View style={styles.buttons}>
        <ButtonGroup
          items={VIEW_TYPES.map(id => ({id, title: t(`Assignments.viewTypes.${id}`)}))}
          activeItemId={viewType}
          onSelect={setViewType}
          accessibilityLabel={t('Assignments.routeName')}
          contentContainerStyle={{paddingHorizontal: theme.screenHSpace}}
        />
      </View>
      {/* A new list each day, or an app that was left open overnight would show yesterday's medicines. */}
      <View key={today} style={styles.content}>
        {viewType === 'list' && <AssignmentsList />}
        {viewType && viewType !== 'list' && (
          <AssignmentsJournal creationType={CREATION_TYPES[viewType]} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  buttons: {paddingVertical: rem(12)},
  content: {flex: 1, paddingHorizontal: rem(16)},
})
