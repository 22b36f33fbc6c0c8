import {useState} from 'react'
import {ScrollView, useWindowDimensions, View} from 'react-native'
import {CheckBox, CloseButton, GradientButton, Loader, PressBeside} from '@/components'
import {useIsAnyModalOpened} from '@/components/windows/modalSheet/modalStore'
import {useTranslation} from '@/i18n'
import {ModalWindow} from '@/primitives/modalWindow'
import {AppText, borderRadius, createStylesHook, rem} from '@/theme'

/** What the clinic says to a wanted visit. */
export enum CheckTypeEnum {
  NOTHING = 0,
  NOTIFICATION = 1,
  READ_AND_ACCEPT = 2,
  FORBIDDEN = 3,
}

export interface CustomCheckDialogProps {
  /** A new one for each outcome; none while the clinic is being asked. */
  id?: number
  type?: CheckTypeEnum
  message?: string
  isLoading?: boolean
  isVisible?: boolean
  close?: () => void
  /** The patient goes on with the visit. */
  onSuccess?: (dialog: CustomCheckDialogProps) => void
}

/** Covers the screen while the clinic is asked about a visit, and shows what it says. */
export function CustomCheckDialog(dialog: CustomCheckDialogProps) {
  const {id, isLoading = false, isVisible = false, close = doNothing} = dialog
  const styles = useStyles()
  // Before it answers, the clinic may ask for a captcha. This window would cover the captcha's sheet.
  const isCaptchaShown = useIsAnyModalOpened() && isLoading

  return (
    <ModalWindow isVisible={isVisible && !isCaptchaShown} onBack={close}>
      <View style={styles.veil}>
        {isLoading && <Loader />}
        {!isLoading && id && (
          <>
            <PressBeside key={`beside ${id}`} onPress={close} />
            {/* With another text, the consent must be given again. */}
            <Outcome key={id} {...dialog} close={close} />
          </>
        )}
      </View>
    </ModalWindow>
  )
}

const doNothing = () => {}

/** Which texts belong to an outcome. One that this app doesn't know yet is shown as a plain notice. */
const texts: Partial<Record<CheckTypeEnum, 'notification' | 'readAndAccept' | 'forbidden'>> = {
  [CheckTypeEnum.NOTIFICATION]: 'notification',
  [CheckTypeEnum.READ_AND_ACCEPT]: 'readAndAccept',
  [CheckTypeEnum.FORBIDDEN]: 'forbidden',
}

function Outcome(dialog: CustomCheckDialogProps & {close: () => void}) {
  const {type = CheckTypeEnum.NOTHING, message, close, onSuccess} = dialog
  const {t} = useTranslation()
  const {width} = useWindowDimensions()
  const styles = useStyles()
  const [isAccepted, setIsAccepted] = useState(false)
  const text = texts[type]
  const mustAccept = type === CheckTypeEnum.READ_AND_ACCEPT

  const goOn = () => {
    close()
    if (type !== CheckTypeEnum.FORBIDDEN) onSuccess?.(dialog)
  }

  return (
    <View style={[styles.card, {width: width * 0.9, minHeight: width * 0.7}]}>
      <View style={styles.top}>
        {text && (
          <AppText type="h2" role="heading" style={styles.title}>
            {t(`CustomCheckDialog.${text}.title`)}
          </AppText>
        )}
        <CloseButton size={rem(14)} onPress={close} style={styles.cross} />
      </View>
      <ScrollView style={styles.message} contentContainerStyle={styles.messageContent}>
        <AppText>{message}</AppText>
      </ScrollView>
      {mustAccept && (
        <CheckBox
          label={t('CustomCheckDialog.readAndAccept.confirmText')}
          value={isAccepted}
          onValueChange={setIsAccepted}
        />
      )}
      <GradientButton disabled={mustAccept && !isAccepted} onPress={goOn}>
        {t(`CustomCheckDialog.${text ?? 'notification'}.button`)}
      </GradientButton>
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: rem(45),
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  card: {
    maxHeight: '100%',
    gap: rem(20),
    padding: rem(24),
    borderRadius: borderRadius.modal,
    backgroundColor: colors.white,
  },
  top: {flexDirection: 'row', justifyContent: 'flex-end', gap: rem(16)},
  title: {flex: 1},
  cross: {top: rem(4)},
  message: {flexGrow: 1, flexShrink: 1},
  messageContent: {flexGrow: 1},
}))
