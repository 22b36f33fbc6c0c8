import {useState} from 'react'
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native'
import {TouchableOpacity} from '@/components'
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
  const [fullHeight, setFullHeight] = useState(0)
  const [previewHeight, setPreviewHeight] = useState(0)
  const isLong = previewHeight > 0 && fullHeight > previewHeight

  return (
    <TouchableOpacity
      disabled={!isLong}
      onPress={() => setIsOpen(!isOpen)}
      style={[styles.box, style]}
    >
      <TavIcon name="exclamation-circle" style={[styles.icon, iconStyle]} />
      <View style={styles.texts}>
        <View>
          <AppText
            type={textType}
            numberOfLines={isOpen ? undefined : previewLinesCount}
            ellipsizeMode="tail"
            style={styles.text}
            onLayout={({nativeEvent}) => !isOpen && setPreviewHeight(nativeEvent.layout.height)}
          >
            {description}
          </AppText>
          {/* Tells how high the whole text would be: a browser doesn't count lines. */}
          <AppText
            aria-hidden
            type={textType}
            style={styles.measure}
            onLayout={({nativeEvent}) => setFullHeight(nativeEvent.layout.height)}
          >
            {description}
          </AppText>
        </View>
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
  text: {color: colors.alert},
  measure: {position: 'absolute', top: 0, right: 0, left: 0, opacity: 0, pointerEvents: 'none'},
  more: {marginTop: rem(4), color: colors.basedBlue},
}))
