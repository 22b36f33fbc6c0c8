import type {AppendFile} from './formFile.types'

/** The phone reads the file by its address while it sends the form. */
export const appendFile: AppendFile = async (form, field, file) =>
  form.append(field, file as unknown as Blob)
