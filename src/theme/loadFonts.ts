import {loadFonts as load} from '@/platform/fonts'

/** Must have ended before the first text is rendered. The families bear the names that the styles use. */
export const loadFonts = () =>
  load({
    'AvenirNextCyr-Regular': require('@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf'),
    'AvenirNextCyr-Medium': require('@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf'),
    'AvenirNextCyr-Demi': require('@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf'),
    'AvenirNextCyr-Bold': require('@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'),
    icomoon: require('@/assets/fonts/icomoon.ttf'),
  })
