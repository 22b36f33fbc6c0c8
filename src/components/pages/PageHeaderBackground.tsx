import {StyleSheet} from 'react-native'
import {SvgXml} from 'react-native-svg'
import {pageHeaderBackgroundSvg} from '@/assets/illustrations'

/** Fills the header of a doctor's or a clinic's page. Taller than it, so that no rounded edge shows. */
export const PageHeaderBackground = () => (
  <SvgXml
    xml={pageHeaderBackgroundSvg}
    width="100%"
    height="125%"
    preserveAspectRatio="xMinYMin slice"
    style={styles.background}
  />
)

const styles = StyleSheet.create({
  background: {position: 'absolute', top: 0, left: 0, pointerEvents: 'none'},
})
