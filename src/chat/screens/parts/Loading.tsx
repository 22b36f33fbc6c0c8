/*
 * Centres a small spinner in the space its parent leaves, in the theme's blue unless a colour is
 * given. The passed style comes last and can override the padding or the growth.
 */
import {ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {chatRem} from '../../theme/chatStyles'

export function Loading({color, style}: {color?: string; style?: StyleProp<ViewStyle>}) {
  const {colors} = useChatTheme()
  return (
    <View style={[styles.place, style]}>
      <ActivityIndicator size="small" color={color ?? colors.basedBlue} />
    </View>
  )
}

const styles = StyleSheet.create({
  place: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: chatRem(10)},
})
