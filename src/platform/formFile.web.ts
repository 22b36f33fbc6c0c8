/*
 * Fetches the file's content by its address and appends it under the given name and type.
 */
import type {AppendFile} from './formFile.types'

export const appendFile: AppendFile = async (form, field, {uri, name, type}) => {
  const answer = await fetch(uri)
  form.append(field, new File([await answer.blob()], name, {type}))
}
