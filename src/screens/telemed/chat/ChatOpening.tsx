import {StyleSheet, View} from 'react-native'
import Animated, {FadeIn} from 'react-native-reanimated'
import {Loader} from '@/components'
import {rem} from '@/theme'

/** Answers a press while the chat's code is on its way. Where it is there at once, nobody sees this. */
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
