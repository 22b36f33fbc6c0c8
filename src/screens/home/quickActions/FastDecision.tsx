import {memo} from 'react'
import {View} from 'react-native'
import {Drawing, TouchableOpacity} from '@/components'
import {FAST_DECISIONS_IMAGES, type FastDecisionKind} from '@/config/quickActions'
import {useTranslation} from '@/i18n'
import {
  AppText,
  borderRadius,
  brandStyles,
  createStylesHook,
  getCardBackground,
  rem,
  useLetterScale,
} from '@/theme'

interface FastDecisionProps {
  kind: FastDecisionKind
  onPress: (kind: FastDecisionKind) => void
}

/** A tile that takes the patient where the need of the moment is met. */
export const FastDecision = memo(function FastDecision({kind, onPress}: FastDecisionProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const title = t(`FastDecisions.${kind}`)
  const width = rem(114) * useLetterScale()

  return (
    <View style={[styles.tile, {width}, brandStyles.fastDecisions?.container]}>
      <TouchableOpacity onPress={() => onPress(kind)} style={styles.content}>
        <Drawing
          xml={FAST_DECISIONS_IMAGES[kind]}
          width={rem(82)}
          height={rem(80)}
          style={styles.picture}
        />
        <AppText
          type="caption"
          numberOfLines={2}
          adjustsFontSizeToFit
          style={[styles.title, {fontSize: getFontSize(title)}]}
        >
          {title}
        </AppText>
      </TouchableOpacity>
    </View>
  )
})

/** The longest word that fits at the usual size has ten letters. */
const getFontSize = (title: string) =>
  rem(title.split(/\s+/).some(({length}) => length > 10) ? 11 : 14)

const useStyles = createStylesHook(colors => ({
  tile: {
    minHeight: rem(130),
    marginRight: rem(10),
    borderRadius: borderRadius.card,
    ...getCardBackground(colors),
  },
  content: {
    flex: 1,
    gap: rem(5),
    paddingTop: rem(12),
    paddingHorizontal: rem(6),
    paddingBottom: rem(7),
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  picture: {alignSelf: 'center'},
  title: {lineHeight: rem(16), color: colors.black},
}))
