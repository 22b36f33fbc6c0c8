/*
 * Asks for the camera, then waits for a sign-in code inside the target and gives its key to the
 * parent. An accepted key is held in state, which recolours the corner marks and starts a timer;
 * when that runs out, the key is cleared and handed over.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Loader} from '@/components'
import {appColors} from '@/config/colors'
import {useTranslation} from '@/i18n'
import {QrScanner, qrCamera} from '@/primitives/qrScanner'
import type {ScannedCode} from '@/primitives/qrScanner.types'
import {useCommonStyles} from '@/theme'
import {QrMessage} from './QrMessage'
import {extractKeyFromQrCode, getTargetArea, isInsideTarget} from './qrCode'
import {ScanQrCodeArea} from './ScanQrCodeArea'

/** Time to see that the code has been recognised. */
const ACCEPTED_TIME = 1000

export function ScanQrCode({onQrCodeScanned}: {onQrCodeScanned: (key: string) => void}) {
  const {t} = useTranslation()
  const {fill, absoluteFill} = useCommonStyles()
  const isCameraOpen = useIsCameraOpen()
  // Unknown until the first layout; without it there is no target, and scans are ignored.
  const [viewSize, setViewSize] = useState<{width: number; height: number}>()
  const [acceptedKey, setAcceptedKey] = useState<string>()
  const area = viewSize && getTargetArea(viewSize)

  const accept = ({text, bounds}: ScannedCode) => {
    const key = extractKeyFromQrCode(text)
    // The first key wins: while it is held, further scans can't replace it or restart the timer. A
    // code with nothing after the prefix gives an empty key and is passed over.
    if (key && !acceptedKey && area && isInsideTarget(bounds, area)) setAcceptedKey(key)
  }

  // Calls the parent's latest callback without being a dependency, so a render of the parent
  // doesn't restart the timer.
  const handOver = useEffectEvent(onQrCodeScanned)
  useEffect(() => {
    if (!acceptedKey) return
    const timer = setTimeout(() => {
      setAcceptedKey(undefined)
      handOver(acceptedKey)
    }, ACCEPTED_TIME)
    // Leaving within that second cancels the handover.
    return () => clearTimeout(timer)
  }, [acceptedKey])

  if (isCameraOpen === undefined) return <Loader fill />
  if (!isCameraOpen) return <QrMessage text={t('AuthWithQrCode.cameraUnavailable')} />
  return (
    <View style={[fill, styles.dark]} onLayout={({nativeEvent}) => setViewSize(nativeEvent.layout)}>
      <QrScanner onScan={accept} style={absoluteFill} />
      {area && <ScanQrCodeArea area={area} isQrCodeInsideArea={!!acceptedKey} />}
    </View>
  )
}

/** Undefined as long as the patient is being asked. */
function useIsCameraOpen() {
  const [isOpen, setIsOpen] = useState<boolean>()
  useEffect(() => {
    const open = async () => (await qrCamera.isPresent()) && (await qrCamera.requestAccess())
    // A failure in either step counts as no camera, or the loader would stay for good.
    open()
      .catch(() => false)
      .then(setIsOpen)
  }, [])
  return isOpen
}

const styles = StyleSheet.create({
  /** until the camera has started */
  dark: {backgroundColor: appColors.staticBlack},
})
