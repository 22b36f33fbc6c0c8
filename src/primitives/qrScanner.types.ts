import type {StyleProp, ViewStyle} from 'react-native'

export interface ScannedCode {
  text: string
  /** Where it is seen in the scanner's picture, in the app's own units; absent when the camera can't tell. */
  bounds?: {x: number; y: number; width: number; height: number}
}

export interface QrScannerProps {
  /** Told each code again and again, as long as it is seen. */
  onScan: (code: ScannedCode) => void
  style?: StyleProp<ViewStyle>
}

export interface QrCamera {
  /** Whether there is a camera that looks away from the user. Asks nobody. */
  isPresent: () => Promise<boolean>
  /** Asks for the permission unless it was given before. */
  requestAccess: () => Promise<boolean>
}
