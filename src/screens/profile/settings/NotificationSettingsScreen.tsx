/*
 * Lists the clinic's notification settings in sections by record type, each setting with a switch.
 * Reading and changing them is left to `useNotificationSettings`; this screen sorts, names and
 * draws. A tap anywhere on a row hands the changed setting to that hook, and the switch shows
 * whatever the data then says.
 */
import {ScrollView, View} from 'react-native'
import {ContentState, SwitchInput, TouchableOpacity} from '@/components'
import {type TranslationKey, useTranslation} from '@/i18n'
import {AppText, createStylesHook, rem, theme} from '@/theme'
import {groupBy} from '@/utils/groupBy'
import {useNotificationSettings} from './useNotificationSettings'

/** What the clinic may write about, and on which way. */
export function NotificationSettingsScreen() {
  const {data, isLoading, error, refetch, toggleSetting} = useNotificationSettings()
  const styles = useStyles()
  const translateName = useNames()
  // Data is asked about first, so an error that comes while a list is held doesn't wipe it off the
  // screen.
  if (!data) return <ContentState isLoading={isLoading} error={error} onRetry={refetch} />
  // Grouping gives pairs of a record type and its settings, so three settings of the types A, A
  // and B make two sections. A row sends the whole setting with `enabled` turned round. A setting
  // without that field counts as off, so its first tap sends true.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {groupBy(data, ({recordType}) => recordType).map(([recordType, items]) => (
        <View key={recordType} style={styles.section}>
          <AppText type="h3" role="heading">
            {translateName('recordTypes', recordType)}
          </AppText>
          {items.map(item => (
            <TouchableOpacity
              key={item.notificationType}
              accessibilityRole="switch"
              accessibilityState={{checked: !!item.enabled}}
              onPress={() => toggleSetting({...item, enabled: !item.enabled})}
              style={styles.row}
            >
              <AppText style={styles.name}>
                {translateName('notificationType', item.notificationType)}
              </AppText>
              <SwitchInput checked={!!item.enabled} />
            </TouchableOpacity>
          ))}
        </View>
      ))}
    </ScrollView>
  )
}

/** What the dictionaries don't know yet is shown as the server calls it. */
function useNames() {
  const {t} = useTranslation()
  // The name is known only at run time, so the compiler can't check the key and the cast is
  // needed. For the group `recordTypes` and the name "X" the key is
  // "NotificationSettings.recordTypes.X", and "X" itself is the fallback.
  return (group: 'recordTypes' | 'notificationType', name: string) =>
    t(`NotificationSettings.${group}.${name}` as TranslationKey, {defaultValue: name})
}

const useStyles = createStylesHook(colors => ({
  page: {gap: rem(24), padding: theme.screenHSpace, paddingBottom: rem(45)},
  section: {gap: rem(8)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rem(48),
    borderBottomWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.lightGrey,
  },
  name: {flex: 1},
}))
