/*
 * Shows the first lines of a text with a button below that opens the rest. `ClippedText` measures
 * whether something is cut and reports it through `setIsClipped`, which brings the button up. Once
 * pressed, the button stays away, since nothing here sets `isOpen` back.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, useTheme} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'
import {ClippedText, type ClippedTextProps} from './ClippedText'

type CollapsibleTextProps = Omit<ClippedTextProps, 'isOpen' | 'onMeasure'>

/** The beginning of a long text, and a way to read the rest. */
export function CollapsibleText({numberOfLines = 4, ...textProps}: CollapsibleTextProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const [isOpen, setIsOpen] = useState(false)
  // False until the first measurement arrives, so a short text never shows the button for a
  // moment.
  const [isClipped, setIsClipped] = useState(false)

  return (
    <>
      <ClippedText
        {...textProps}
        numberOfLines={numberOfLines}
        isOpen={isOpen}
        onMeasure={setIsClipped}
      />
      {isClipped && !isOpen && (
        <TouchableOpacity onPress={() => setIsOpen(true)} style={styles.more}>
          <AppText type={textProps.type} style={{color: colors.basedBlue}}>
            {t('common.more')}
          </AppText>
        </TouchableOpacity>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  more: {alignSelf: 'flex-start'},
})
