import {StyleSheet} from 'react-native'
import {rem} from '@/theme'

/** The spacing that all forms share. */
export const formStyles = StyleSheet.create({
  container: {padding: rem(16), paddingBottom: rem(80)},
  input: {marginVertical: rem(10)},
  button: {marginTop: rem(25)},
  errorText: {color: '#FF0000', marginHorizontal: rem(7), marginTop: rem(20)},
})
