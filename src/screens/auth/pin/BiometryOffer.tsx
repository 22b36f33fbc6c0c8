import {useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {fingerprintSvg} from '@/assets/illustrations'
import {Dialog, Drawing} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, rem, TavIcon} from '@/theme'
import nextFrame from '@/utils/nextFrame'

interface BiometryOfferProps {
  isVisible: boolean
  isFace: boolean
  onAnswer: (isWanted: boolean) => void
}

/** Asks whether to unlock by finger or face too. Closing it without an answer means "not now". */
export function BiometryOffer({isVisible, isFace, onAnswer}: BiometryOfferProps) {
  const {t} = useTranslation()
  const isAccepted = useRef(false)
  const question = t('pinAndTouchId.usingTouchId', {type: t(isFace ? 'faceId' : 'touchId')})

  // The dialog closes before it runs the pressed action.
  const answer = async () => {
    await nextFrame()
    onAnswer(isAccepted.current)
    isAccepted.current = false
  }

  return (
    <Dialog
      isVisible={isVisible}
      onClose={answer}
      accessibilityLabel={question}
      actions={[
        {text: t('common.notNow')},
        {
          text: t('common.yes'),
          isBold: true,
          onPress: () => {
            isAccepted.current = true
          },
        },
      ]}
    >
      <View style={styles.content}>
        {isFace ? (
          <TavIcon name="faceid" size={rem(38)} />
        ) : (
          <Drawing xml={fingerprintSvg} width={rem(48)} height={rem(48)} />
        )}
        <AppText align="center">{question}</AppText>
      </View>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: rem(24)},
})
