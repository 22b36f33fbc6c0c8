export interface FormFile {
  /** As the camera, the library or a picker named it. */
  uri: string
  name: string
  /** The MIME type of what is really sent. */
  type: string
}

/** Puts a file into a form that goes to the server. */
export type AppendFile = (form: FormData, field: string, file: FormFile) => Promise<void>
