/*
 * Shows a heading over a horizontal strip of doctor cards, or nothing if loading ends without
 * doctors. useTopDoctors supplies at most ten of them, and three placeholders fill the strip until
 * it is done. Cards and placeholders share the measures from useSizes, which keeps the layout
 * steady when one replaces the other. A press on a card opens that doctor's schedule.
 */
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import type {DoctorInfo} from '@/api/schema'
import {Avatar, Row, Skeleton, TextButton, TouchableOpacity} from '@/components'
import {useDoctorSpecs} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, rem, textStyles, theme, useTheme} from '@/theme'
import {useMenuCardStyle} from './useMenuCardStyle'
import {useTopDoctors} from './useTopDoctors'

/** The patient's own doctors: those of past visits, then the favourite ones. */
export function TopDoctorsWidget() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {header} = useSizes()
  const {topDoctors, isLoading} = useTopDoctors({count: 10})
  // The list can be empty during loading too. Without the check of isLoading the widget would be
  // missing at first and push the menu down later.
  if (!isLoading && topDoctors.length === 0) return null

  return (
    <View>
      <Row style={[styles.header, header]}>
        <AppText type="h2" role="heading">
          {t('ClinicTabs.doctors')}
        </AppText>
        {!isLoading && (
          <TextButton onPress={() => navigation.navigate('ChooseDoctor')} style={styles.all}>
            {t('common.all')}
          </TextButton>
        )}
      </Row>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {isLoading
          ? [1, 2, 3].map(place => <TopDoctorPlaceholder key={place} />)
          : topDoctors.map(doctor => <TopDoctorItem key={doctor.id} doctor={doctor} />)}
      </ScrollView>
    </View>
  )
}

/** Sizes for the patient's letters, known before the doctors are, so that the menu below doesn't move. */
function useSizes() {
  const {width, fontScale} = useWindowDimensions()
  const {body, bodySecondary, caption} = textStyles
  // Heights grow with the patient's letters: a line height of 20 at a scale of 1.5 gives a name 2
  // * 20 * 1.5 = 60. The header reserves a line and the padding of its button, which appears only
  // after loading. A card takes a third of the window at scale 1, so 130 of 390, and 195 at 1.5.
  return {
    header: {minHeight: body.lineHeight * fontScale + 2 * ALL_PADDING},
    card: {width: (width / 3) * fontScale},
    name: {height: 2 * bodySecondary.lineHeight * fontScale},
    speciality: {height: caption.lineHeight * fontScale},
  }
}

/**
 * This calls hooks itself, so a card must call it on every render and never under a condition.
 */
const useCardStyle = () => [styles.card, useMenuCardStyle(), useSizes().card]

function TopDoctorItem({doctor}: {doctor: DoctorInfo}) {
  const navigation = useNavigation()
  const {colors} = useTheme()
  const {name} = useSizes()
  // While this string is empty the card shows specializationInfo instead, which useTopDoctors
  // makes sure is filled in.
  const {specialitiesString} = useDoctorSpecs({doctorId: doctor.id})
  const {id: doctorId, clinicId, photoUrl, lastName, firstName, specializationInfo} = doctor
  // The name has the height of two lines even if it needs one, so the specialities of neighbouring
  // cards are level. With push, a new Doctor screen opens even if another is already in the stack.
  return (
    <TouchableOpacity
      onPress={() => navigation.push('Doctor', {doctorId, clinicId, initialTab: 'schedule'})}
      style={useCardStyle()}
    >
      <Avatar url={photoUrl} style={styles.photo} />
      <AppText
        type="bodySecondary"
        align="center"
        numberOfLines={2}
        style={[name, {color: colors.black}]}
      >
        {[lastName, firstName].filter(Boolean).join(' ')}
      </AppText>
      <AppText type="caption" align="center" numberOfLines={1}>
        {specialitiesString || specializationInfo}
      </AppText>
    </TouchableOpacity>
  )
}

function TopDoctorPlaceholder() {
  const {colors, isDark} = useTheme()
  const {name, speciality} = useSizes()
  // Only the dark theme sets colours here, to suit the lighter background that its cards have.
  const shape = {
    speed: 1500,
    colors: isDark ? {backgroundColor: colors.lightBlue, highlightColor: '#484848'} : undefined,
  }
  // The circle has the size of the photo, and the bars are centred in boxes as high as the name
  // and the speciality. A change to the card's layout has to be repeated here.
  return (
    <View style={useCardStyle()}>
      <Skeleton {...shape} width={rem(56)} height={rem(56)} borderRadius={rem(28)} />
      <View style={[styles.lines, name]}>
        <Skeleton {...shape} width="80%" height={rem(14)} />
        <Skeleton {...shape} width="60%" height={rem(14)} />
      </View>
      <View style={[styles.lines, speciality]}>
        <Skeleton {...shape} width="70%" height={rem(12)} />
      </View>
    </View>
  )
}

/**
 * Shared by the button's style and the header's height in useSizes. If the two differed, the
 * header could change its height when the button appears.
 */
const ALL_PADDING = rem(12)

const styles = StyleSheet.create({
  header: {alignItems: 'center', paddingHorizontal: theme.screenHSpace},
  all: {paddingLeft: rem(20), paddingRight: 0, paddingVertical: ALL_PADDING},
  // Space for the cards' shadows, which the strip would cut.
  strip: {gap: rem(12), paddingHorizontal: theme.screenHSpace, paddingVertical: rem(8)},
  card: {alignItems: 'center', gap: rem(8), padding: rem(10)},
  photo: {width: rem(56), height: rem(56), borderRadius: rem(28)},
  lines: {alignItems: 'center', justifyContent: 'center', gap: rem(6), width: '100%'},
})
