import {shareAsync} from 'expo-sharing'
import type {Share} from './share.types'

export const shareFile: Share['shareFile'] = (address, title, mimeType) =>
  shareAsync(address, {dialogTitle: title, mimeType})
