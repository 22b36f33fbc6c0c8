import {createContext, type PropsWithChildren, useContext, useState} from 'react'
import {openKeyValueStore} from '@/platform/keyValue'
import {chatRem} from '../../theme/chatStyles'

export const scaleValues = [0.7, 0.85, 1, 1.15, 1.3, 1.5]
export const defaultScale = 1

const settings = openKeyValueStore('chat-settings')
const KEY = 'chat_text_scale'

export function getTextScaleFromStorage() {
  const stored = settings.getNumber(KEY)
  return stored !== undefined && scaleValues.includes(stored) ? stored : defaultScale
}

interface TextScale {
  textScale: number
  saveTextScale: (scale: number) => void
}

const TextScaleContext = createContext<TextScale | null>(null)

/** The size of the chat's texts. It is the patient's choice and belongs to the phone. */
export function TextScaleProvider({children}: PropsWithChildren) {
  const [textScale, setTextScale] = useState(getTextScaleFromStorage)
  const saveTextScale = (scale: number) => {
    settings.set(KEY, scale)
    setTextScale(scale)
  }
  return <TextScaleContext value={{textScale, saveTextScale}}>{children}</TextScaleContext>
}

export function useTextScale() {
  const scale = useContext(TextScaleContext)
  if (!scale) throw new Error('useTextScale must be used within a TextScaleProvider')
  return scale
}

const scaleFont = (size: number, scale: number) => chatRem(Math.round(size * scale))

/** The sizes of texts and times at a scale. */
export const getScaledSizes = (scale: number) => ({
  message: {fontSize: scaleFont(14, scale), lineHeight: scaleFont(20, scale)},
  system: {fontSize: scaleFont(14, scale), lineHeight: scaleFont(18, scale)},
  time: {fontSize: scaleFont(11, scale), lineHeight: scaleFont(14, scale)},
})

export const useScaledSizes = () => getScaledSizes(useTextScale().textScale)
