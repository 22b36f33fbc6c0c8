import {StyleSheet} from 'react-native'
import {pageHeaderBackgroundSvg} from '@/assets/illustrations'
import {Drawing} from '../signs/Drawing'

/** Fills the header of a doctor's or a clinic's page. Taller than it, so that no rounded edge shows. */
export const PageHeaderBackground = () => (
  <Drawing xml={pageHeaderBackgroundSvg} width="100%" height="125%" style={styles.background} />
)

const styles = StyleSheet.create({
  background: {position: 'absolute', top: 0, left: 0, pointerEvents: 'none'},
})
