/*
 * Lists all clinics with a search by title or address, for one of two purposes that the route
 * sets. To read about clinics, a press opens the clinic's page; to book, a press goes on to its
 * specialities and the page is reached by a swipe. Both lists share the same props, so loading,
 * errors and spacing are alike. The screen also puts a map button into the header while there are
 * clinics to show.
 */
import {useLayoutEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useClinicFilials} from '@/api'
import type {ClinicFilial} from '@/api/schema'
import {BorderlessButton, ContentList, headerRightButtonStyle, SearchInput} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {rem, TavIcon, theme, useTheme} from '@/theme'
import {ClinicCardRow} from './ClinicCardRow'
import {SwipeableClinics} from './SwipeableClinics'

/**
 * Ignores letter case, and a missing text never matches.
 */
const has = (text: string | undefined, search: string) =>
  !!text?.toLowerCase().includes(search.toLowerCase())

/** The network's clinics: to read about one, or to book a visit there. */
export function ClinicsScreen() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {bottom} = useSafeAreaInsets()
  // Without the parameter the screen is for reading about clinics; booking has to pass false.
  const {isAboutClinicSelector = true} = useRoute<'Clinics'>().params ?? {}
  const [search, setSearch] = useState('')
  const {data = [], error, isLoading, refetch} = useClinicFilials()

  // One match is enough: "main" finds a clinic at "5 Main Street" whatever its title. The search
  // works on the loaded clinics and sends no request.
  const clinics = search
    ? data.filter(({title, address}) => has(title, search) || has(address, search))
    : data
  const hasClinics = clinics.length > 0

  // The header is drawn by the navigator, so the button has to be set through options, and a
  // layout effect does so before the screen is painted. It depends on hasClinics and not on the
  // list, which the filter builds anew. When a search finds nothing, undefined takes the button
  // away.
  useLayoutEffect(() => {
    navigation.setOptions({headerRight: hasClinics ? () => <MapButton /> : undefined})
  }, [navigation, hasClinics])

  const openClinic = (clinic: ClinicFilial) =>
    navigation.navigate('ClinicInfo', {clinic, showChooseClinicButton: true})

  // An error counts only when no clinics are loaded, so a failed refetch leaves the list readable.
  // The test looks at data and not at the filtered clinics, or a search without results could
  // bring up an old error.
  const listProps = {
    items: clinics,
    isLoading,
    error: data.length ? undefined : error,
    onRetry: refetch,
    gap: rem(12),
    showsVerticalScrollIndicator: false,
    contentContainerStyle: {
      paddingHorizontal: theme.screenHSpace,
      paddingTop: rem(4),
      paddingBottom: bottom + rem(16),
    },
  }

  return (
    <View style={styles.screen}>
      <View style={styles.search}>
        <SearchInput
          maxLength={50}
          placeholder={t('common.search')}
          value={search}
          onChangeText={setSearch}
        />
      </View>
      {isAboutClinicSelector ? (
        <ContentList
          {...listProps}
          renderItem={({item}) => <ClinicCardRow clinic={item} onPress={() => openClinic(item)} />}
        />
      ) : (
        <SwipeableClinics
          {...listProps}
          onPress={clinic => navigation.navigate('Specs', {clinic})}
          onAboutPress={openClinic}
        />
      )}
    </View>
  )
}

/**
 * Passes no clinics on, so the map shows all of them, whatever has been typed into the search.
 */
function MapButton() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  return (
    <BorderlessButton
      accessibilityLabel={t('onMap')}
      onPress={() => navigation.navigate('ClinicsOnMap')}
      style={headerRightButtonStyle}
    >
      <TavIcon name="map-with-placeholder" size={rem(22)} color={colors.basedBlue} />
    </BorderlessButton>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  search: {paddingHorizontal: theme.screenHSpace, paddingVertical: rem(12)},
})
