import {useState} from 'react'
import type {LayoutChangeEvent} from 'react-native'

/** The rectangle that a view was laid out in, all zero until then. */
export function useLayout() {
  const [layout, setLayout] = useState({x: 0, y: 0, width: 0, height: 0})
  const onLayout = (event: LayoutChangeEvent) => setLayout(event.nativeEvent.layout)
  return {layout, onLayout}
}
