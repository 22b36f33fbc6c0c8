/*
 * Shows the chosen person's debt as a small red pill, or nothing when there is none to show. It
 * follows the chosen person by itself and waits with the request until the user is authorized and
 * that person is known.
 */
import {StyleSheet} from 'react-native'
import Animated, {FadeIn, FadeOut, ZoomIn} from 'react-native-reanimated'
import {$api, getQuery, STALE_TIME, useChosenOwner} from '@/api'
import {useIsAuthorized} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppText, rem, useTheme} from '@/theme'

/** What the chosen patient owes. */
export function UserDebt() {
  const {toCurrency} = useTranslation()
  const {colors, colorsLightTheme} = useTheme()
  const isAuthorized = !!useIsAuthorized()
  const owner = useChosenOwner()
  // The read covers the first clinic in the person's list. The same object serves the comparison
  // below, which decides whether the former amount may stay.
  const query = {mmkId: owner.data?.number || undefined, clinicId: owner.data?.clinicIds[0]}
  const {data: debt} = $api.useQuery(
    'get',
    '/invoice/debt',
    {params: {query}},
    {
      staleTime: STALE_TIME.DYNAMIC_DATA,
      enabled: isAuthorized && !!owner.data,
      // The former amount stays until the next is known, if it was the same person's.
      placeholderData: (debt, read) =>
        read && getQuery(read.queryKey).mmkId === query.mmkId ? debt : undefined,
    },
  )
  // Undefined covers a read that is waiting, has failed or has just passed to another person.
  if (typeof debt !== 'number' || debt === 0) return null

  // The pill zooms in once. The inner view is keyed by the amount, so going from 500 to 700 fades
  // in the new number while the pill stays in place.
  return (
    <Animated.View
      entering={ZoomIn.duration(280)}
      exiting={FadeOut.duration(180)}
      style={[styles.pill, {backgroundColor: colors.redBrick}]}
    >
      <Animated.View key={debt} entering={FadeIn.duration(150)}>
        <AppText type="caption" hasLittleSpace style={{color: colorsLightTheme.white}}>
          {`${toCurrency(debt)} ₽`}
        </AppText>
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  pill: {paddingHorizontal: 7 + rem(2), paddingVertical: rem(2), borderRadius: 11},
})
