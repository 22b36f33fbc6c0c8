import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {AppText, rem} from '@/theme'

interface EmptyListTextProps {
  children: string
  textStyle?: StyleProp<TextStyle>
}

/** Why there is nothing to see. */
export const EmptyListText = ({children, textStyle}: EmptyListTextProps) => (
  <View style={styles.place}>
    <AppText type="bodySecondary" align="center" role="alert" style={textStyle}>
      {children}
    </AppText>
  </View>
)

const styles = StyleSheet.create({
  place: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: rem(32)},
})
