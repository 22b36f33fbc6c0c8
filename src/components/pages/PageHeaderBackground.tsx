import {StyleSheet, View} from 'react-native'
import {pageHeaderBackgroundSvg} from '@/assets/illustrations'
import {Drawing} from '../signs/Drawing'

/**
 * Fills the header of a doctor's or a clinic's page. Taller than it, so that no rounded edge shows. The
 * header's padding would make it smaller if the drawing stood in the header itself.
 */
export const PageHeaderBackground = () => (
  <View style={styles.background}>
    <Drawing xml={pageHeaderBackgroundSvg} width="100%" height="125%" />
  </View>
)

const styles = StyleSheet.create({
  background: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
})
