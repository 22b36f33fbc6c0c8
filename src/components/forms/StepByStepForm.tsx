import {
  Children,
  type PropsWithChildren,
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react'
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import Animated from 'react-native-reanimated'
import {useBackHandler} from '@/hooks/useBackHandler'
import {COVERED} from '@/primitives/covered'
import {noteOtherButtons} from '@/primitives/secondTap'
import {useIsFocused, useNavigation} from '@/scenes'
import {rem, useCommonStyles, useTheme} from '@/theme'
import {BackArrow} from '../buttons/BackArrow'

const SLIDE_DURATION = 300

export interface StepDescriptor {
  name: string
  /** The field that gets the focus when the step begins. */
  ref?: RefObject<{focus: () => void} | null> | null
}

export interface StepByStepFormProps extends PropsWithChildren {
  /** Index into `steps`. */
  step: number
  /** On this step, "back" leaves the screen. */
  minStep?: number
  steps: StepDescriptor[]
  onChangeStep: (step: number) => void
}

/**
 * A form on several pages, one `StepByStepForm.Step` for each step. All pages stay as they were
 * filled in; "back" leads through them.
 */
export function StepByStepForm({
  step,
  minStep = 0,
  steps,
  onChangeStep,
  children,
}: StepByStepFormProps) {
  const {width} = useWindowDimensions()
  const pages = Children.toArray(children)
  const isFocusTaken = useRef(false)

  useStepBack(() => {
    if (step <= Math.max(minStep, 0)) return false
    onChangeStep(step - 1)
    return true
  })

  const focusField = useEffectEvent(() => {
    // A patient who is already typing in another field would go on in the wrong one.
    if (isFocusTaken.current) return
    const field = steps[step]?.ref?.current
    if (field) field.focus()
    else Keyboard.dismiss()
  })

  useLayoutEffect(noteOtherButtons, [step])
  useEffect(() => {
    isFocusTaken.current = false
    // A field that gets the focus while it still moves would stop the slide.
    const timer = setTimeout(focusField, SLIDE_DURATION + 100)
    return () => clearTimeout(timer)
  }, [step])

  return (
    <View
      onFocus={() => {
        isFocusTaken.current = true
      }}
      style={styles.form}
    >
      <Progress step={step} stepsTotal={steps.length} />
      <Animated.View
        // As wide as all pages: a phone gives no touches to what lies outside of its parent.
        style={[
          styles.pages,
          {width: pages.length * width, transform: [{translateX: -step * width}]},
        ]}
      >
        {Children.map(pages, (page, index) => (
          <View {...(index !== step && COVERED)}>{page}</View>
        ))}
      </Animated.View>
    </View>
  )
}

/** The header's arrow and the phone's Back button ask the form first, and leave the screen when it declines. */
function useStepBack(tryStepBack: () => boolean) {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const {trySetBackHandler, tryRemoveBackHandler} = useBackHandler()

  const goBack = useEffectEvent(() => {
    if (!tryStepBack()) navigation.goBack()
    return true
  })

  useEffect(() => {
    navigation.setOptions({headerLeft: () => <BackArrow onPress={() => goBack()} />})
  }, [navigation])

  const followFocus = useEffectEvent(() => {
    if (isFocused) trySetBackHandler(() => goBack())
    else tryRemoveBackHandler()
  })
  useEffect(followFocus, [isFocused])
}

const Step = ({children, style}: PropsWithChildren<{style?: StyleProp<ViewStyle>}>) => {
  const {width} = useWindowDimensions()
  return <View style={[styles.page, {width}, style]}>{children}</View>
}

StepByStepForm.Step = Step

function Progress({step, stepsTotal}: {step: number; stepsTotal: number}) {
  const {contentHorizontalPadding} = useCommonStyles()
  if (stepsTotal < 2) return null
  return (
    <View style={[contentHorizontalPadding, styles.progress]}>
      {Array.from({length: stepsTotal}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place.
        <ProgressStep key={index} isActive={index <= step} />
      ))}
    </View>
  )
}

function ProgressStep({isActive}: {isActive: boolean}) {
  const {colors} = useTheme()
  return (
    <Animated.View
      style={[
        styles.segment,
        {backgroundColor: isActive ? colors.basedBlue : 'rgb(197, 209, 217)'},
      ]}
    />
  )
}

const styles = StyleSheet.create({
  form: {flex: 1, overflow: 'hidden'},
  pages: {
    flex: 1,
    flexDirection: 'row',
    transitionProperty: 'transform',
    transitionDuration: SLIDE_DURATION,
  } as ViewStyle,
  page: {flex: 1},
  progress: {flexDirection: 'row', paddingVertical: rem(20)},
  segment: {
    flex: 1,
    height: rem(5),
    marginHorizontal: rem(2),
    borderRadius: rem(5),
    transitionProperty: 'backgroundColor',
    transitionDuration: 350,
  } as ViewStyle,
})
