/*
 * Fills the place of an empty journal with a picture, a title and a text, and a button that opens
 * the form for a new assignment.
 */
import {StyleSheet, View} from 'react-native'
import {SvgXml} from 'react-native-svg'
import {emptyJournalSvg} from '@/assets/illustrations'
import {GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, rem} from '@/theme'

/** Nothing is to be taken. */
export function EmptyAssignmentsJournal() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  return (
    <View style={styles.place}>
      <View aria-hidden style={styles.picture}>
        <SvgXml xml={emptyJournalSvg} width="100%" height="100%" />
      </View>
      <AppText type="h2" align="center">
        {t('Assignments.emptyJournal.title')}
      </AppText>
      <AppText align="center">{t('Assignments.emptyJournal.description')}</AppText>
      <GradientButton onPress={() => navigation.navigate('AssignmentForm')}>
        {t('Assignments.addAssignment')}
      </GradientButton>
    </View>
  )
}

/**
 * The picture takes the height that is left over, between 140 and 260 scaled units, so on a small
 * screen it gives way before the texts and the button do.
 */
const styles = StyleSheet.create({
  place: {flexGrow: 1, alignItems: 'center', gap: rem(16), paddingVertical: rem(24)},
  picture: {flexGrow: 1, flexShrink: 1, width: '100%', minHeight: rem(140), maxHeight: rem(260)},
})
