import {StyleSheet, View} from 'react-native'
import {useMmkRecordTypes} from '@/api'
import {Row, SearchInput, TouchableOpacity} from '@/components'
import brandConfig from '@/config/brandConfig'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {useNavigation} from '@/scenes'
import {rem, TavIcon, theme, useCommonStyles, useTheme} from '@/theme'
import {ButtonGroup} from '../ButtonGroup'
import {QRButton} from '../cardNumber/QRButton'
import type {RecordChoices} from './useRecords'

interface TopAreaProps {
  choices: RecordChoices
  onChange: (change: Partial<RecordChoices>) => void
}

/** The card's number, and what narrows and sorts its records. */
export function TopArea({choices, onChange}: TopAreaProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const {search, sortOrder} = choices
  const isNewestFirst = sortOrder === 'desc'

  return (
    <View style={styles.area}>
      <Row style={styles.inset}>
        <View style={styles.card}>
          <QRButton withId />
        </View>
        <TouchableOpacity
          accessibilityLabel={t(
            isNewestFirst ? 'accessibility.newestFirst' : 'accessibility.oldestFirst',
          )}
          onPress={() => onChange({sortOrder: isNewestFirst ? 'asc' : 'desc'})}
          style={reach(16)}
        >
          <TavIcon name={`sort-${sortOrder}`} size={rem(20)} color={colors.basedBlue} />
        </TouchableOpacity>
      </Row>
      <SearchInput
        debounced
        placeholder={t('Doctors.searchInputPlaceholder')}
        value={search}
        onChangeText={text => onChange({search: text})}
        style={styles.inset}
      />
      <RecordTypes
        chosenId={choices.recordTypeId}
        onChoose={recordTypeId => onChange({recordTypeId})}
      />
    </View>
  )
}

/** Id of a button among the record types that books a visit instead. */
const APPOINTMENT = -1

interface RecordTypesProps {
  chosenId?: number
  onChoose: (recordTypeId?: number) => void
}

function RecordTypes({chosenId, onChoose}: RecordTypesProps) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {contentHorizontalPadding} = useCommonStyles()
  const {data: recordTypes = [], isLoading} = useMmkRecordTypes()
  const known = recordTypes.flatMap(({id, name}) => (id && name ? {id, title: name} : []))
  const appointment = brandConfig.abilities.show_mkk_appointment_button
    ? [{id: APPOINTMENT, title: t('appointment')}]
    : []

  return (
    <ButtonGroup
      items={[{id: 0, title: t('common.all')}, ...known, ...appointment]}
      activeItemId={chosenId}
      onSelect={id => (id === APPOINTMENT ? navigation.push('NewVisitMenu') : onChoose(id))}
      isLoading={isLoading}
      contentContainerStyle={contentHorizontalPadding}
    />
  )
}

const styles = StyleSheet.create({
  area: {gap: rem(12), paddingVertical: rem(12)},
  card: {flex: 1, alignItems: 'flex-start'},
  inset: {marginHorizontal: theme.screenHSpace},
})
