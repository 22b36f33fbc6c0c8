import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {AppText, rem} from '@/theme'

/** What is said in place of the camera's picture, and what can be done about it. */
export const QrMessage = ({text, children}: {text: string; children?: ReactNode}) => (
  <View style={styles.screen}>
    <AppText type="h4" align="center" aria-live="polite">
      {text}
    </AppText>
    {children}
  </View>
)

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', gap: rem(24), padding: rem(16)},
})
