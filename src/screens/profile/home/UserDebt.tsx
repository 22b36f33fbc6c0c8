import {StyleSheet} from 'react-native'
import Animated, {FadeIn, FadeOut, ZoomIn} from 'react-native-reanimated'
import {$api, STALE_TIME, useChosenOwner} from '@/api'
import {useIsAuthorized} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppText, rem, useTheme} from '@/theme'

/** What the chosen patient owes. The former amount stays until the next one's is known. */
export function UserDebt() {
  const {toCurrency} = useTranslation()
  const {colors, colorsLightTheme} = useTheme()
  const isAuthorized = !!useIsAuthorized()
  const owner = useChosenOwner()
  const {data: debt} = $api.useQuery(
    'get',
    '/invoice/debt',
    {params: {query: {mmkId: owner.data?.number || undefined, clinicId: owner.data?.clinicIds[0]}}},
    {staleTime: STALE_TIME.DYNAMIC_DATA, enabled: isAuthorized && !owner.isFetching},
  )
  if (typeof debt !== 'number' || debt === 0) return null

  return (
    <Animated.View
      entering={ZoomIn.duration(280)}
      exiting={FadeOut.duration(180)}
      style={[styles.pill, {backgroundColor: colors.redBrick}]}
    >
      <Animated.View key={debt} entering={FadeIn.duration(150)}>
        <AppText type="caption" style={{color: colorsLightTheme.white}}>
          {`${toCurrency(debt)} ₽`}
        </AppText>
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  pill: {paddingHorizontal: 7 + rem(2), paddingVertical: rem(2), borderRadius: 11},
})
