/*
 * Lays out a result from route params: an optional title, a drawing, texts and an optional button.
 * StatusScreen handles the look, while GotoButton reads the same route's params for itself and
 * decides where a press leads.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Drawing, GradientButton} from '@/components'
import {useNavigation, useRoute} from '@/scenes'
import {AppText, fonts, rem} from '@/theme'

/** The outcome of a flow: the caller's own drawing and texts, and a button that may lead elsewhere. */
export function StatusScreen() {
  const {params} = useRoute<'StatusScreen'>()
  const {title, headerShown, imageSvg, subTitle, text, gotoButtonText} = params
  const {height} = useWindowDimensions()

  // The two side views share the leftover height equally, even when they are empty, which keeps
  // the drawing and its texts in the middle. The drawing takes a third of the window: 300 of 900.
  // The title is drawn here only when headerShown is falsy.
  return (
    <View style={styles.screen}>
      <View style={[styles.side, styles.title]}>
        {!headerShown && !!title && (
          <AppText type="h1" align="center">
            {title}
          </AppText>
        )}
      </View>
      <Drawing xml={imageSvg} width="100%" height={height / 3} style={styles.image} />
      <View style={styles.texts}>
        <AppText type="h3" align="center" style={styles.subTitle}>
          {subTitle}
        </AppText>
        {!!text && (
          <AppText type="bodySecondary" align="center">
            {text}
          </AppText>
        )}
      </View>
      <View style={[styles.side, styles.button]}>{!!gotoButtonText && <GotoButton />}</View>
    </View>
  )
}

function GotoButton() {
  const navigation = useNavigation()
  const {params} = useRoute<'StatusScreen'>()
  const {gotoButtonText, gotoButtonIsSecondary, gotoScreen, gotoAndClearNavigation} = params

  // Without a gotoScreen the press goes back. The flag gotoAndClearNavigation adds popToTop after
  // either move; the preset for an empty med card, for instance, navigates to Clinics and then
  // pops its stack.
  const leave = () => {
    if (gotoScreen) navigation.navigate(gotoScreen)
    else navigation.goBack()
    if (gotoAndClearNavigation) navigation.popToTop()
  }

  return (
    <GradientButton isSecondary={gotoButtonIsSecondary} onPress={leave}>
      {gotoButtonText}
    </GradientButton>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', padding: rem(16)},
  side: {flex: 1, width: '100%'},
  title: {justifyContent: 'flex-end'},
  button: {justifyContent: 'flex-end'},
  image: {marginVertical: rem(36)},
  texts: {gap: rem(16)},
  subTitle: {fontFamily: fonts.bold},
})
