import {useState} from 'react'
import {ScrollView, View} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import {scheduleOnRN} from 'react-native-worklets'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {ChatText} from '../parts/ChatText'
import {ChatTouchable} from '../parts/ChatTouchable'
import {getScaledSizes, scaleValues, useTextScale} from './TextScaleProvider'

/** Shows how each size looks before the chat takes it. */
export function TextScaleSettings({onClose}: {onClose: () => void}) {
  const {t} = useChatTranslation()
  const styles = useStyles()
  const {textScale, saveTextScale} = useTextScale()
  const [scale, setScale] = useState(textScale)
  const sizes = getScaledSizes(scale)

  const save = () => {
    saveTextScale(scale)
    onClose()
  }

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.preview}>
        <View style={styles.system}>
          <ChatText style={sizes.system}>{t('textScale.sampleSystemMessage')}</ChatText>
        </View>
        <View style={[styles.bubble, styles.incoming]}>
          <ChatText style={sizes.message}>{t('textScale.sampleIncomingMessage')}</ChatText>
          <ChatText style={[sizes.time, styles.incomingTime]}>10:30</ChatText>
        </View>
        <View style={[styles.bubble, styles.outgoing]}>
          <ChatText style={[sizes.message, styles.outgoingText]}>
            {t('textScale.sampleOutgoingMessage')}
          </ChatText>
          <ChatText style={[sizes.time, styles.outgoingTime]}>10:32</ChatText>
        </View>
      </ScrollView>
      <View style={styles.card}>
        <Steps scale={scale} onChange={setScale} />
        <View style={styles.buttons}>
          <ChatTouchable onPress={onClose} style={styles.button}>
            <ChatText style={styles.cancel}>{t('textScale.cancel')}</ChatText>
          </ChatTouchable>
          <ChatTouchable onPress={save} style={[styles.button, styles.second]}>
            <ChatText style={styles.set}>{t('textScale.set')}</ChatText>
          </ChatTouchable>
        </View>
      </View>
    </View>
  )
}

/** A finger may press one of the places, or slide over them. */
function Steps({scale, onChange}: {scale: number; onChange: (scale: number) => void}) {
  const styles = useStyles()
  const {colors} = useChatTheme()
  const [width, setWidth] = useState(1)
  const choose = (x: number) => {
    const place = Math.floor((x / width) * scaleValues.length)
    const value = scaleValues[Math.min(scaleValues.length - 1, Math.max(0, place))]
    if (value) onChange(value)
  }
  const slide = Gesture.Pan()
    .activeOffsetX([-5, 5])
    .onUpdate(({x}) => scheduleOnRN(choose, x))

  return (
    <View style={styles.steps}>
      <ChatText style={styles.smallLetter}>T</ChatText>
      <GestureDetector gesture={slide}>
        <View
          accessibilityRole="radiogroup"
          onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
          style={styles.track}
        >
          {scaleValues.map(value => {
            const percent = `${Math.round(value * 100)}%`
            const isChosen = value === scale
            return (
              <ChatTouchable
                key={value}
                accessibilityRole="radio"
                accessibilityState={{checked: isChosen}}
                accessibilityLabel={percent}
                onPress={() => onChange(value)}
                style={styles.step}
              >
                <ChatText maxFontSizeMultiplier={1.2} style={styles.percent}>
                  {isChosen ? percent : ''}
                </ChatText>
                <View
                  style={[
                    styles.mark,
                    {backgroundColor: value <= scale ? colors.basedBlue : colors.lightGrey},
                    isChosen && styles.thumb,
                  ]}
                />
              </ChatTouchable>
            )
          })}
        </View>
      </GestureDetector>
      <ChatText style={styles.largeLetter}>T</ChatText>
    </View>
  )
}

const useStyles = createChatStylesHook((colors, colorsLightTheme) => ({
  screen: {flex: 1, backgroundColor: colors.white},
  preview: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: chatRem(20),
    paddingHorizontal: chatRem(16),
    paddingVertical: chatRem(20),
  },
  system: {
    alignSelf: 'center',
    maxWidth: '80%',
    paddingVertical: chatRem(8),
    paddingHorizontal: chatRem(16),
    borderRadius: chatRem(16),
    backgroundColor: colors.extraLightBlue,
  },
  bubble: {
    maxWidth: '75%',
    paddingVertical: chatRem(8),
    paddingHorizontal: chatRem(12),
    borderRadius: chatRem(20),
  },
  incoming: {alignSelf: 'flex-start', backgroundColor: colors.extraLightBlue},
  incomingTime: {marginTop: chatRem(4), textAlign: 'right', color: colors.darkGrey},
  outgoing: {alignSelf: 'flex-end', backgroundColor: colors.basedBlue},
  outgoingText: {color: colorsLightTheme.white},
  outgoingTime: {
    marginTop: chatRem(4),
    textAlign: 'right',
    color: colorsLightTheme.extraLightBlue,
  },
  card: {
    marginHorizontal: chatRem(16),
    paddingTop: chatRem(16),
    borderTopWidth: 1,
    borderColor: colors.extraLightBlue,
  },
  steps: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: chatRem(12),
    paddingBottom: chatRem(16),
  },
  smallLetter: {fontSize: chatRem(14), lineHeight: chatRem(30)},
  largeLetter: {fontSize: chatRem(22), lineHeight: chatRem(32)},
  track: {flex: 1, flexDirection: 'row'},
  step: {flex: 1, alignItems: 'center', justifyContent: 'flex-end', minHeight: chatRem(56)},
  percent: {fontSize: chatRem(12), fontWeight: '600'},
  mark: {
    width: chatRem(8),
    height: chatRem(8),
    marginVertical: chatRem(11),
    borderRadius: chatRem(4),
  },
  thumb: {
    width: chatRem(22),
    height: chatRem(22),
    marginVertical: chatRem(4),
    borderRadius: chatRem(11),
  },
  buttons: {flexDirection: 'row', borderTopWidth: 1, borderColor: colors.extraLightBlue},
  button: {flex: 1, alignItems: 'center', paddingVertical: chatRem(16)},
  second: {borderLeftWidth: 1, borderColor: colors.extraLightBlue},
  cancel: {fontSize: chatRem(17)},
  set: {fontSize: chatRem(17), fontWeight: '600', color: colors.basedBlue},
}))
