/*
 * Draws the dialog that asks for a rating and wires its buttons to `storeReviewService`. Whether
 * it shows is read from the store: the service's `trackEvent` turns it on, and the handlers turn
 * it off again. The components therefore keep no state of their own.
 */
import {View} from 'react-native'
import {Dialog, Image, TextButton, TouchableWithoutFeedback} from '@/components'
import {useTranslation} from '@/i18n'
import {selectIsRequestReviewVisible, useAppSelector} from '@/store'
import {AppText, createStylesHook, rem, withOpacity} from '@/theme'
import {storeReviewService} from './storeReviewService'

const logo = require('@brand/assets/img/logo.png')

/** Asks whether the patient likes the app. Closing the question puts it off. */
export function StoreReviewRequestor() {
  const styles = useStyles()
  return (
    <Dialog
      isVisible={useAppSelector(selectIsRequestReviewVisible)}
      onClose={storeReviewService.handleAskLater}
      backdropStyle={styles.backdrop}
      contentStyle={styles.card}
    >
      <Question />
    </Dialog>
  )
}

/**
 * A like leads to a review in the store, a dislike to the app's own LeaveReview scene. "Ask later"
 * does the same as closing the dialog and buys three days of quiet, "never ask" a year.
 */
function Question() {
  const {t} = useTranslation()
  const styles = useStyles()
  // The methods can be taken off the object because they name `storeReviewService` or `hide` and
  // don't use `this`.
  const {handleAskLater, handleNeverAsk, handleLeaveReview, openWriteExtendedReview} =
    storeReviewService

  return (
    <>
      <Image source={logo} contentFit="contain" style={styles.logo} />
      <AppText type="h4" align="center">
        {t('storeReviewRequestor.title')}
      </AppText>
      <View style={styles.row}>
        <RateButton type="like" onPress={handleLeaveReview} />
        <View style={styles.line} />
        <RateButton type="dislike" onPress={openWriteExtendedReview} />
      </View>
      <TextButton onPress={handleAskLater}>{t('storeReviewRequestor.askLater')}</TextButton>
      <TextButton textType="caption" textStyle={styles.neverAsk} onPress={handleNeverAsk}>
        {t('storeReviewRequestor.neverAsk')}
      </TextButton>
    </>
  )
}

/**
 * Screen readers get "yes" or "no" as the label in place of the emoji. `type` also picks the
 * circle's colour, so the style names `like` and `dislike` must match its values.
 */
function RateButton({type, onPress}: {type: 'like' | 'dislike'; onPress: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <TouchableWithoutFeedback
      onPress={onPress}
      accessibilityLabel={t(type === 'like' ? 'common.yes' : 'common.no')}
      style={styles.half}
    >
      <View style={[styles.circle, styles[type]]}>
        <AppText type="h2">{type === 'like' ? '👍' : '👎'}</AppText>
      </View>
    </TouchableWithoutFeedback>
  )
}

/**
 * In the row the two halves share the width equally, and the line between them has no height of
 * its own: it stretches to theirs. The circle's radius is half its side, 22 of 44.
 */
const useStyles = createStylesHook(colors => ({
  backdrop: {backgroundColor: withOpacity(colors.staticBlack, 60)},
  card: {width: rem(270)},
  logo: {
    alignSelf: 'center',
    width: rem(60),
    height: rem(60),
    marginBottom: rem(12),
    borderRadius: rem(12),
  },
  row: {flexDirection: 'row', marginVertical: rem(12)},
  line: {width: 1, backgroundColor: colors.lightBlue},
  half: {flex: 1, alignItems: 'center', padding: rem(8)},
  circle: {
    width: rem(44),
    height: rem(44),
    borderRadius: rem(22),
    alignItems: 'center',
    justifyContent: 'center',
  },
  like: {backgroundColor: colors.successLight},
  dislike: {backgroundColor: colors.redLight},
  neverAsk: {color: colors.grey},
}))
