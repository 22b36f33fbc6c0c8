// @ts-expect-error React Native's types lack what only a browser has.
import {unstable_createElement as createElement} from 'react-native'
import type {DrawingProps} from './Drawing.types'

/**
 * The browser draws it as one picture. The phone's way would make each line and spot an element of the
 * page, several hundred on the home tab alone.
 */
export const Drawing = ({xml, width, height, style}: DrawingProps) =>
  createElement('img', {
    alt: '',
    'aria-hidden': true,
    draggable: false,
    src: xml ? `data:image/svg+xml,${encodeURIComponent(xml)}` : undefined,
    style: [{width, height, flexShrink: 0}, style],
  })
