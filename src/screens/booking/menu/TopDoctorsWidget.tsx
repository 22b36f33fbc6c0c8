import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import type {DoctorInfo} from '@/api/schema'
import {Avatar, Row, Skeleton, TextButton, TouchableOpacity} from '@/components'
import {useDoctorSpecs} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, rem, theme, useTheme} from '@/theme'
import {useMenuCardStyle} from './useMenuCardStyle'
import {useTopDoctors} from './useTopDoctors'

/** The patient's own doctors: those of past visits, then the favourite ones. */
export function TopDoctorsWidget() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {topDoctors, isLoading} = useTopDoctors({count: 10})
  if (!isLoading && topDoctors.length === 0) return null

  return (
    <View>
      <Row style={styles.header}>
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

const useCardStyle = () => [
  styles.card,
  useMenuCardStyle(),
  {width: useWindowDimensions().width / 3},
]

function TopDoctorItem({doctor}: {doctor: DoctorInfo}) {
  const navigation = useNavigation()
  const {specialitiesString} = useDoctorSpecs({doctorId: doctor.id})
  const {id: doctorId, clinicId, photoUrl, lastName, firstName, specializationInfo} = doctor
  return (
    <TouchableOpacity
      onPress={() => navigation.push('Doctor', {doctorId, clinicId, initialTab: 'schedule'})}
      style={useCardStyle()}
    >
      <Avatar url={photoUrl} style={styles.photo} />
      <AppText type="bodySecondary" align="center" numberOfLines={2} style={useNameStyle()}>
        {[lastName, firstName].filter(Boolean).join(' ')}
      </AppText>
      <AppText type="caption" align="center" numberOfLines={1}>
        {specialitiesString || specializationInfo}
      </AppText>
    </TouchableOpacity>
  )
}

const useNameStyle = () => [styles.name, {color: useTheme().colors.black}]

function TopDoctorPlaceholder() {
  const {colors, isDark} = useTheme()
  const shape = {
    speed: 1500,
    colors: isDark ? {backgroundColor: colors.lightBlue, highlightColor: '#484848'} : undefined,
  }
  return (
    <View style={useCardStyle()}>
      <Skeleton {...shape} width={rem(56)} height={rem(56)} borderRadius={rem(28)} />
      <View style={[styles.name, styles.lines]}>
        <Skeleton {...shape} width="80%" height={rem(14)} />
        <Skeleton {...shape} width="60%" height={rem(14)} />
      </View>
      <Skeleton {...shape} width="70%" height={rem(12)} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {alignItems: 'center', paddingHorizontal: theme.screenHSpace},
  all: {paddingHorizontal: 0},
  // Room for the cards' shadows, which the strip would cut.
  strip: {gap: rem(12), paddingHorizontal: theme.screenHSpace, paddingVertical: rem(8)},
  card: {alignItems: 'center', gap: rem(8), padding: rem(10)},
  photo: {width: rem(56), height: rem(56), borderRadius: rem(28)},
  name: {height: rem(40)},
  lines: {alignItems: 'center', justifyContent: 'center', gap: rem(6), width: '100%'},
})
