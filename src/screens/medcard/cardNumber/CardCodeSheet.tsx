import encodeQR from 'qr'
import {useState} from 'react'
import {View} from 'react-native'
import {useBrandInfo} from '@/api'
import {Drawing, GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, borderRadius, createStylesHook, rem, theme} from '@/theme'
import type {Card} from './cards'
import {WheelPicker} from './WheelPicker'

const CODE_SIZE = 150

/** A card's number for the reader at the reception, and a wheel to turn to another card. */
export function CardCodeSheet({cards, onClose}: {cards: Card[]; onClose: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const [index, setIndex] = useState(0)
  const card = cards[index] ?? cards[0]
  const {data: brand} = useBrandInfo(card?.brandId)
  if (!card) return null

  return (
    <View style={styles.sheet}>
      <AppText align="center" style={styles.label}>
        {t('qrCodeLabel')}
      </AppText>
      <View role="img" aria-label={`№${card.number}`} style={styles.code}>
        <Drawing xml={encodeQR(card.number, 'svg')} width={CODE_SIZE} height={CODE_SIZE} />
      </View>
      <AppText align="center" style={styles.brand}>
        {brand?.name}
      </AppText>
      <WheelPicker
        items={cards.map(({number}) => number)}
        selectedIndex={index}
        onSelect={setIndex}
      />
      <GradientButton onPress={onClose} style={styles.button}>
        {t('common.ready')}
      </GradientButton>
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  sheet: {alignItems: 'center', paddingHorizontal: theme.screenHSpace},
  label: {marginBottom: rem(30)},
  // White in the dark too: a reader wants dark on light, and some light around it.
  code: {padding: rem(8), borderRadius: borderRadius.card, backgroundColor: colors.staticWhite},
  // Keeps its height without a text, or the wheel would move under the finger that turned it.
  brand: {minHeight: rem(20), marginVertical: rem(20)},
  button: {width: rem(180), marginTop: rem(20)},
}))
