import {ScrollView, StyleSheet, View} from 'react-native'
import {Drawing, GradientButton} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {openTab, SCENES_KEYS, useNavigation, type VisitSuccessInfo} from '@/scenes'
import {AppText, rem, useTheme} from '@/theme'
import {BookedVisitCard} from './BookedVisitCard'

interface VisitOrReviewResultProps {
  /** the drawing's SVG text */
  xmlImage: string
  title: string
  /** a visit that has just been booked */
  visitInfo?: VisitSuccessInfo
}

/** The end of a booking, a cancelling or a promo code, and the ways on from there. */
export function VisitOrReviewResult({xmlImage, title, visitInfo}: VisitOrReviewResultProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  const {top} = useSafeAreaInsets()

  const bookAnother = () => {
    navigation.popToTop()
    navigation.push('NewVisitMenu')
  }

  return (
    <ScrollView contentContainerStyle={[styles.screen, {paddingTop: top + rem(16)}]}>
      <View style={styles.image}>
        <Drawing xml={xmlImage} width="100%" height="100%" />
      </View>
      <AppText type="h3" align="center" accessibilityRole="header">
        {title}
      </AppText>
      {visitInfo && <BookedVisitCard key={visitInfo.visitId} visitInfo={visitInfo} />}
      <View style={styles.buttons}>
        <GradientButton onPress={bookAnother}>
          {t('VisitSuccess.result.continueAppointment')}
        </GradientButton>
        <GradientButton
          isTransparent
          isGradient={false}
          withShadow={false}
          textStyle={{color: colors.basedBlue}}
          onPress={() => openTab(SCENES_KEYS.Home)}
        >
          {t('toMain')}
        </GradientButton>
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: {flexGrow: 1, gap: rem(20), padding: rem(16)},
  // The picture gets the space that the texts leave. In large letters there is none.
  image: {flexGrow: 1, flexBasis: rem(120), overflow: 'hidden'},
  buttons: {gap: rem(8)},
})
