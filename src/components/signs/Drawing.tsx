import type {NumberProp} from 'react-native-svg'
import {SvgXml} from 'react-native-svg'
import type {DrawingProps} from './Drawing.types'

/** A drawing that only adorns: a screen reader passes it by. */
export const Drawing = ({xml = null, width, height, style}: DrawingProps) => (
  <SvgXml
    xml={xml}
    {...(width !== undefined && {width: width as NumberProp})}
    {...(height !== undefined && {height: height as NumberProp})}
    style={style}
    aria-hidden
  />
)
