/*
 * Searches and lists favourite doctors page by page. The search text drives both the query and the
 * list's key, the paged query is turned into items and list props, and each item becomes a card
 * that opens the doctor's page. Changes in the set of rows are also reported to noteOtherButtons,
 * before the new rows are painted.
 */
import {useLayoutEffect, useState} from 'react'
import {View} from 'react-native'
import {useClinicDoctorsInfinite} from '@/api'
import type {ClinicDoctor} from '@/api/schema'
import {ContentList, SearchInput, usePagedList} from '@/components'
import {noteOtherButtons} from '@/primitives/secondTap'
import {getShadow} from '@/primitives/shadow'
import {useNavigation} from '@/scenes'
import {DoctorItem, dropRepeated, getDoctorKey} from '@/screens/booking'
import {borderRadius, createStylesHook, rem, theme} from '@/theme'

/** The doctors that the patient has marked with a heart. */
export function FavoriteDoctorsScreen() {
  const styles = useStyles()
  const [searchValue, setSearchValue] = useState('')
  const doctors = useClinicDoctorsInfinite(
    {favoriteOnly: true, recordType: 'Doctor', searchValue, sortOrder: 'withSlotsFirst'},
    {initialCount: 20},
  )
  // The items may still be undefined, hence the optional call in the effect's dependency. Joined
  // keys such as "a,b" change whenever a row is added, removed or moved, while a new array with
  // the same keys doesn't run the effect again.
  const {items, listProps} = usePagedList(doctors)

  // When a doctor is removed, the next one's heart moves under the finger. The length of the list doesn't tell:
  // another doctor may have been read at its end.
  useLayoutEffect(noteOtherButtons, [items?.map(getDoctorKey).join()])

  // A new searchValue remounts the list through its key. The input stays outside the list, so it
  // keeps its focus and text.
  return (
    <View style={styles.screen}>
      <View style={styles.search}>
        <SearchInput
          debounced
          delay={300}
          maxLength={50}
          value={searchValue}
          onChangeText={setSearchValue}
        />
      </View>
      <ContentList
        // Each search begins at its top.
        key={searchValue}
        {...listProps}
        items={dropRepeated(items)}
        keyExtractor={getDoctorKey}
        renderItem={renderDoctor}
        withSeparators={false}
        contentContainerStyle={styles.list}
      />
    </View>
  )
}

/**
 * Defined outside the screen, so it is the same function on every render. The hooks live in
 * FavoriteDoctor because a plain render callback may not call them.
 */
const renderDoctor = ({item}: {item: ClinicDoctor}) => <FavoriteDoctor item={item} />

function FavoriteDoctor({item}: {item: ClinicDoctor}) {
  const styles = useStyles()
  const navigation = useNavigation()
  const {id: doctorId, clinicId} = item.doctor
  return (
    <View style={styles.card}>
      <DoctorItem
        doctor={item}
        onPress={() => navigation.navigate('Doctor', {doctorId, clinicId})}
      />
    </View>
  )
}

/**
 * The palettes are compared by identity to tell the light theme. In the other theme the spread of
 * false adds nothing, so the card has no shadow.
 */
const useStyles = createStylesHook((colors, colorsLightTheme) => ({
  screen: {flex: 1},
  search: {margin: theme.screenHSpace},
  list: {paddingBottom: rem(16)},
  card: {
    marginTop: rem(10),
    marginBottom: rem(3),
    marginHorizontal: theme.screenHSpace,
    paddingHorizontal: rem(15),
    paddingVertical: rem(12),
    borderRadius: borderRadius.card,
    backgroundColor: colors.white,
    ...(colors === colorsLightTheme && getShadow(2)),
  },
}))
