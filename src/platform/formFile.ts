import {readFile} from './files'
import type {AppendFile} from './formFile.types'

/** The phone's `fetch` can't read a file by its address. It takes whatever has `bytes()`. */
export const appendFile: AppendFile = async (form, field, {uri, name, type}) => {
  const content = await readFile(uri)
  form.append(field, {name, type, bytes: async () => content} as unknown as Blob)
}
