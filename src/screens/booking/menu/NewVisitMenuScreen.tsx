/*
 * Shows the strip of doctors above a column of rows, each of which opens another way to choose a
 * doctor. Two rows are there for everyone; those for clinics, online visits and favourites wait
 * for what the hooks return. Two rows lead to the same Specs screen and differ by the consultation
 * type they pass, as the two that lead to ChooseDoctor differ by favoriteOnly.
 */
import {useEffect} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useAppInfo, useClinicFilials, useUserInfo} from '@/api'
import {
  clinicsSvg,
  doctorsSvg,
  favouriteDoctorsSvg,
  makeVisitBgWithCustomColor,
  onlineConsultationSvg,
  specialitiesSvg,
} from '@/assets/illustrations'
import {
  Drawing,
  headerRightButtonStyle,
  headerRightContainerStyle,
  NotificationsIcon,
} from '@/components'
import brandConfig from '@/config/brandConfig'
import {CONSULTATION_TYPES} from '@/config/constants'
import {useIsAuthorized, useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {rem, theme, useTheme} from '@/theme'
import {NewVisitMenuItem} from './NewVisitMenuItem'
import {TopDoctorsWidget} from './TopDoctorsWidget'

/** Where every booking begins: the ways to a doctor. */
export function NewVisitMenuScreen() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {top} = useSafeAreaInsets()
  // Until appInfo is there, the row for favourites stays hidden. Besides its flag, that row needs
  // a signed-in patient.
  const {appInfo} = useAppInfo()
  const {isTelemedAvailable} = useUserInfo()
  const isAuthorized = useIsAuthorized()
  // An empty list stands in until the clinics are loaded, so their row comes later or not at all:
  // with one clinic there is nothing to choose, with two the row appears.
  const {data: clinics = []} = useClinicFilials()

  // Bell is defined outside the component and so stays the same function on every render. The
  // options are therefore set again only if navigation changes.
  useEffect(() => {
    navigation.setOptions({headerRight: Bell})
  }, [navigation])

  // The background comes before the list, so the list is painted over it. The top margin adds to
  // the safe area: with an inset of 44 the list starts at 44 + rem(64).
  return (
    <View style={styles.screen}>
      {brandConfig.new_visit.show_background_image && <Background />}
      <ScrollView style={{marginTop: top + rem(64)}} contentContainerStyle={styles.content}>
        <TopDoctorsWidget />
        <View style={styles.choices}>
          <NewVisitMenuItem
            title={t('NewVisitMenu.choices.specs')}
            xml={specialitiesSvg}
            onPress={() =>
              navigation.navigate('Specs', {consultationType: CONSULTATION_TYPES.OFFLINE})
            }
          />
          <NewVisitMenuItem
            title={t('NewVisitMenu.choices.doctors')}
            xml={doctorsSvg}
            onPress={() => navigation.navigate('ChooseDoctor')}
          />
          {clinics.length > 1 && (
            <NewVisitMenuItem
              title={t('NewVisitMenu.choices.clinics')}
              xml={clinicsSvg}
              onPress={() => navigation.navigate('Clinics')}
            />
          )}
          {isTelemedAvailable && (
            <NewVisitMenuItem
              title={t('NewVisitMenu.choices.online')}
              xml={onlineConsultationSvg}
              onPress={() =>
                navigation.navigate('Specs', {consultationType: CONSULTATION_TYPES.ONLINE})
              }
            />
          )}
          {appInfo?.showFavoriteDoctors && isAuthorized && (
            <NewVisitMenuItem
              title={t('NewVisitMenu.choices.favorite')}
              xml={favouriteDoctorsSvg}
              onPress={() => navigation.navigate('ChooseDoctor', {favoriteOnly: true})}
            />
          )}
        </View>
      </ScrollView>
    </View>
  )
}

const Bell = () => (
  <NotificationsIcon style={headerRightContainerStyle} buttonStyle={headerRightButtonStyle} />
)

/**
 * Absolute, so that it takes no space from the list, and hidden from screen readers because it is
 * mere decoration. The width follows the window, so the drawing adapts when the phone is turned.
 */
function Background() {
  const {colors, colorsLightTheme, isDark} = useTheme()
  const {width} = useWindowDimensions()
  const color = isDark ? colors.lightBlue : colorsLightTheme.extraLightBlue
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Drawing xml={makeVisitBgWithCustomColor(color)} width={width} height="100%" />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  content: {gap: rem(24), paddingBottom: rem(45)},
  choices: {gap: rem(12), paddingHorizontal: theme.screenHSpace},
})
