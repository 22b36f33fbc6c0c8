import {Camera, CameraView} from 'expo-camera'
import {hasPlatformFeatureAsync} from 'expo-device'
import type {QrCamera, QrScannerProps} from './qrScanner.types'

export const qrCamera: QrCamera = {
  isPresent: () => hasPlatformFeatureAsync('android.hardware.camera'),
  requestAccess: async () => (await Camera.requestCameraPermissionsAsync()).granted,
}

/** The picture of the back camera, which looks for QR codes. */
export const QrScanner = ({onScan, style}: QrScannerProps) => (
  <CameraView
    facing="back"
    barcodeScannerSettings={{barcodeTypes: ['qr']}}
    onBarcodeScanned={({raw, data, bounds: {origin, size}}) =>
      // `data` is shortened for people; without corners the box is empty.
      onScan({text: raw ?? data, bounds: size.width ? {...origin, ...size} : undefined})
    }
    style={style}
  />
)
