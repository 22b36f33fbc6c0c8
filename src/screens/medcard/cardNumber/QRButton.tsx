import type {StyleProp, ViewStyle} from 'react-native'
import {useUserInfo} from '@/api'
import {ModalSheet, TouchableOpacity, useModal} from '@/components'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {isBrand} from '@/store/devSettingsRegistry'
import {AppText, createStylesHook, rem, TavIcon} from '@/theme'
import {CardCodeSheet} from './CardCodeSheet'
import {getCards} from './cards'

/** At these brands' receptions a reader scans the card's number from the phone. */
const BRANDS_WITH_READERS = [
  'ru.dastrel.vistule',
  'ru.kelvarodin.vistule',
  'ru.kelvarodin.vistule.demo',
  'ru.ombrine.vistule',
]

interface QRButtonProps {
  /** Shows the card's number beside the icon. */
  withId?: boolean
  style?: StyleProp<ViewStyle>
}

/** Opens the number of the chosen patient's card as a code. Renders nothing where there are no readers. */
export function QRButton({withId = false, style}: QRButtonProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {modalId, showModal, closeModal} = useModal()
  const {userInfo} = useUserInfo()
  const cards = getCards(userInfo)
  const number = cards[0]?.number

  if (!number || !isBrand(BRANDS_WITH_READERS)) return null
  return (
    <>
      <TouchableOpacity
        accessibilityLabel={[t('qrCodeShow'), withId && `№${number}`].filter(Boolean).join(', ')}
        onPress={showModal}
        style={[styles.button, reach(rem(10)), style]}
      >
        <TavIcon name="profile-head-qr" style={styles.icon} />
        {withId && (
          <AppText numberOfLines={1} style={styles.number}>
            №{number}
          </AppText>
        )}
      </TouchableOpacity>
      <ModalSheet id={modalId}>
        <CardCodeSheet cards={cards} onClose={closeModal} />
      </ModalSheet>
    </>
  )
}

const useStyles = createStylesHook(colors => ({
  button: {flexDirection: 'row', alignItems: 'center', gap: rem(10)},
  icon: {fontSize: rem(21), color: colors.basedBlue},
  number: {flexShrink: 1, color: colors.grey},
}))
