import {useState} from 'react'
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native'
import {ClippedText, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, borderRadius, createStylesHook, rem, TavIcon, type TextType} from '@/theme'

interface BeforeExamDescriptionProps {
  description: string
  textType?: TextType
  /** How much of it shows until it is pressed. */
  previewLinesCount?: number
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<TextStyle>
}

/** How to prepare for the visit. */
export function BeforeExamDescription({
  description,
  textType = 'bodySecondary',
  previewLinesCount = 3,
  style,
  iconStyle,
}: BeforeExamDescriptionProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const [isOpen, setIsOpen] = useState(false)
  const [isLong, setIsLong] = useState(false)

  return (
    <TouchableOpacity
      disabled={!isLong}
      onPress={() => setIsOpen(!isOpen)}
      style={[styles.box, style]}
    >
      <TavIcon name="exclamation-circle" style={[styles.icon, iconStyle]} />
      <View style={styles.texts}>
        <ClippedText
          type={textType}
          numberOfLines={previewLinesCount}
          isOpen={isOpen}
          onMeasure={setIsLong}
          style={styles.text}
        >
          {description}
        </ClippedText>
        {isLong && !isOpen && (
          <AppText type={textType} style={styles.more}>
            {t('common.showMore')}
          </AppText>
        )}
      </View>
    </TouchableOpacity>
  )
}

const useStyles = createStylesHook(colors => ({
  box: {
    flexDirection: 'row',
    gap: rem(12),
    padding: rem(12),
    borderRadius: borderRadius.card,
    backgroundColor: colors.alertLight,
  },
  icon: {fontSize: rem(20), color: colors.alert},
  texts: {flex: 1},
  text: {color: colors.black},
  more: {marginTop: rem(4), color: colors.basedBlue},
}))
