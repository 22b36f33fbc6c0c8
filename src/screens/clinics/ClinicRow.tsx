/*
 * Shows a round logo beside a clinic's title, with the address beneath it if there is one. The
 * logo is the same for each clinic, and the caller can set only the text type of the address.
 */
import {StyleSheet, View} from 'react-native'
import type {ClinicFilial} from '@/api/schema'
import {Image} from '@/components'
import {AppText, rem, type TextType} from '@/theme'
import {brandLogo} from './brandLogo'

/** Names a clinic wherever one is chosen. */
export const ClinicRow = ({
  clinic: {title, address},
  addressType,
}: {
  clinic: ClinicFilial
  addressType?: TextType
}) => (
  <View style={styles.row}>
    <Image source={brandLogo} style={styles.logo} />
    <View style={styles.texts}>
      <AppText type="h4">{title}</AppText>
      {!!address && <AppText type={addressType}>{address}</AppText>}
    </View>
  </View>
)

/**
 * Width and height are both 54 and the radius is half of that, 27, which makes the logo a circle.
 * Change the size here only, so that the three stay in step.
 */
const LOGO_SIZE = 54

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: rem(12)},
  logo: {width: LOGO_SIZE, height: LOGO_SIZE, borderRadius: LOGO_SIZE / 2},
  texts: {flex: 1, gap: rem(4)},
})
