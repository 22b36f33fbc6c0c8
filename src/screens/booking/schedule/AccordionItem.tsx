import {type ReactNode, useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'
import {COVERED} from '@/primitives/covered'

interface AccordionItemProps {
  children: ReactNode
  viewKey: number
  /** The key of the item that is open; none when all are closed. */
  expandedViewKey?: number
  /** Milliseconds */
  duration?: number
  /** Waits until the item that was open has closed, so that the page never grows by both. */
  startOpenAfterClose?: boolean
  style?: StyleProp<ViewStyle>
}

/** What unfolds under a header. A closed item stays as it was left. */
export function AccordionItem({
  children,
  viewKey,
  expandedViewKey,
  duration = 500,
  startOpenAfterClose = false,
  style,
}: AccordionItemProps) {
  const [height, setHeight] = useState(0)
  const [{current, previous}, setKeys] = useState<{current?: number; previous?: number}>({
    current: expandedViewKey,
  })
  if (current !== expandedViewKey) setKeys({current: expandedViewKey, previous: current})

  const isOpen = expandedViewKey === viewKey
  const isWaiting = isOpen && startOpenAfterClose && previous !== undefined

  return (
    <Animated.View
      {...(!isOpen && COVERED)}
      style={[
        styles.window,
        {
          height: isOpen ? height : 0,
          transitionProperty: 'height',
          transitionDuration: duration,
          transitionDelay: isWaiting ? duration : 0,
        },
        style,
      ]}
    >
      <View
        onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
        style={styles.content}
      >
        {children}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  window: {overflow: 'hidden'},
  // Absolute, so that the content has its full height while the window around it grows.
  content: {position: 'absolute', top: 0, right: 0, left: 0},
})
