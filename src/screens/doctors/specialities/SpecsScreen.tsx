/*
 * Puts a search field above a list of specialities and opens the doctors of whichever one is
 * tapped. The typed text is held here and handed to the list as its query. Because it is also the
 * list's key, the list is mounted anew for each value, and the 300 ms debounce keeps that from
 * happening at every letter. The clinic's id and the consultation type come from the route and are
 * passed on to the doctors' screen.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {SearchInput} from '@/components'
import {CONSULTATION_TYPES} from '@/config/constants'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {isBrand} from '@/store'
import {rem, theme} from '@/theme'
import {SpecialitiesList} from './SpecialitiesList'

/** The way to a doctor for who knows what kind of doctor is needed. */
export function SpecsScreen() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {bottom} = useSafeAreaInsets()
  // The home block opens this route without params. Both values are then undefined, and the list
  // gets no online filter at all.
  const {clinic, consultationType} = useRoute<'Specs'>().params ?? {}
  const [search, setSearch] = useState('')

  return (
    <View style={styles.screen}>
      <View style={styles.search}>
        <SearchInput
          debounced
          delay={300}
          maxLength={50}
          placeholder={t('common.search')}
          value={search}
          onChangeText={setSearch}
        />
      </View>
      <SpecialitiesList
        // Each search begins at its top.
        key={search}
        compact={isBrand(['PELGAR'])}
        clinicId={clinic?.id}
        searchQuery={search}
        sortOrder="natural"
        withOnlineSlots={consultationType === CONSULTATION_TYPES.ONLINE || undefined}
        onPress={specialization =>
          navigation.push('Doctors', {
            specialization,
            clinicId: clinic?.id,
            consultationType,
            title: specialization.name,
          })
        }
        contentContainerStyle={{
          paddingHorizontal: theme.screenHSpace,
          paddingTop: rem(4),
          paddingBottom: bottom + rem(16),
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  search: {paddingHorizontal: theme.screenHSpace, paddingVertical: rem(12)},
})
