export interface Share {
  /** Offers a file to the phone's other apps. */
  shareFile: (address: string, title: string, mimeType?: string) => Promise<void>
}
