import {readFile, saveCopy} from './files'
import type {Share} from './share.types'

export const shareFile: Share['shareFile'] = async (address, title, mimeType) => {
  const name = address.slice(address.lastIndexOf('/') + 1)
  const file = new File([await readFile(address)], name, {type: mimeType})
  // Most browsers of a computer have nobody to share with; the file is saved there.
  if (navigator.canShare?.({files: [file]})) await navigator.share({files: [file], title})
  else await saveCopy(address, name, mimeType)
}
