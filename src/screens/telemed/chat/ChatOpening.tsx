import {StyleSheet, View} from 'react-native'
import Animated, {FadeIn} from 'react-native-reanimated'
import {Loader} from '@/components'
import {rem} from '@/theme'

/** Shows while the chat's code loads, but only if that takes a moment. */
export const ChatOpening = () => (
  <Animated.View entering={FadeIn.delay(300)} style={styles.place}>
    <View style={styles.box}>
      <Loader isWithMargin={false} color="#fff" />
    </View>
  </Animated.View>
)

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  box: {padding: rem(20), borderRadius: rem(16), backgroundColor: 'rgba(0, 0, 0, 0.6)'},
})
