import {Row, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {AppText, createStylesHook, rem, TavIcon} from '@/theme'

interface ControlsProps {
  /** Counted from 0. */
  position: number
  count: number
  onMove: (position: number) => void
}

/** Which picture is shown, with the ways to its neighbours. */
export function Controls({position, count, onMove}: ControlsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const isFirst = position <= 0
  const isLast = position >= count - 1
  return (
    <Row style={styles.bar}>
      <TouchableOpacity
        accessibilityLabel={t('Clinic.previousPhoto')}
        enabled={!isFirst}
        onPress={() => onMove(position - 1)}
        style={[reach(rem(14)), isFirst && styles.disabled]}
      >
        <TavIcon name="arrowLeftSharp" style={styles.arrow} />
      </TouchableOpacity>
      <AppText style={styles.text}>{`${position + 1} / ${count}`}</AppText>
      <TouchableOpacity
        accessibilityLabel={t('Clinic.nextPhoto')}
        enabled={!isLast}
        onPress={() => onMove(position + 1)}
        style={[reach(rem(14)), isLast && styles.disabled]}
      >
        <TavIcon name="arrowRightSharp" style={styles.arrow} />
      </TouchableOpacity>
    </Row>
  )
}

const useStyles = createStylesHook((_colors, colorsLightTheme) => ({
  bar: {
    alignSelf: 'center',
    width: rem(180),
    height: rem(45),
    padding: rem(10),
    borderRadius: rem(5),
    backgroundColor: colorsLightTheme.white,
  },
  arrow: {fontSize: rem(16), color: colorsLightTheme.black},
  text: {color: colorsLightTheme.black},
  disabled: {opacity: 0.3},
}))
