/*
 * Draws a frame over the camera's picture from the measures of a `TargetArea`: four shaded strips
 * leave a clear square, and each of its corners bears an angled mark. The marks change colour once
 * a code has been accepted.
 */
import {StyleSheet, View} from 'react-native'
import {appColors} from '@/config/colors'
import {useCommonStyles} from '@/theme'
import type {TargetArea} from './qrCode'

interface ScanQrCodeAreaProps {
  area: TargetArea
  isQrCodeInsideArea: boolean
}

/** Shades the scanner's picture around the target and marks its corners. */
export function ScanQrCodeArea({area, isQrCodeInsideArea}: ScanQrCodeAreaProps) {
  const {absoluteFill} = useCommonStyles()
  // The strips and the square must add up to the view: in one of 400 by 600 the square is 320,
  // with 40 on either side and 140 above and below.
  const {size, marginVertical, marginHorizontal, opacity} = area
  const shade = {backgroundColor: `rgba(0, 0, 0, ${opacity})`}
  const borderColor = isQrCodeInsideArea ? '#67ff44' : appColors.staticWhite
  // A third of the side each, so the middle third of every edge stays unmarked. The two edge
  // styles added to a corner below place it and draw its two lines.
  const corner = [styles.corner, {width: size / 3, height: size / 3, borderColor}]

  return (
    <View style={[absoluteFill, styles.untouchable]}>
      <View style={[shade, {height: marginVertical}]} />
      <View style={[styles.row, {height: size}]}>
        <View style={[shade, {width: marginHorizontal}]} />
        <View style={{width: size}}>
          <View style={[corner, styles.top, styles.left]} />
          <View style={[corner, styles.top, styles.right]} />
          <View style={[corner, styles.bottom, styles.left]} />
          <View style={[corner, styles.bottom, styles.right]} />
        </View>
        <View style={[shade, {width: marginHorizontal}]} />
      </View>
      <View style={[shade, {height: marginVertical}]} />
    </View>
  )
}

/**
 * `untouchable` lets touches pass through to what lies beneath.
 */
const styles = StyleSheet.create({
  untouchable: {pointerEvents: 'none'},
  row: {flexDirection: 'row'},
  corner: {position: 'absolute'},
  top: {top: 0, borderTopWidth: 4},
  right: {right: 0, borderRightWidth: 4},
  bottom: {bottom: 0, borderBottomWidth: 4},
  left: {left: 0, borderLeftWidth: 4},
})
