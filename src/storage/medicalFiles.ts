import {cacheFolder, deleteFolder} from '@/platform/files'

/** Holds the downloaded files of medical records. */
export const medicalFilesFolder = `${cacheFolder}mmk_files/`

const downloads = new Set<AbortController>()

/**
 * Registers a download into the folder, so that `removeMedicalFiles` can stop it: a file that arrives after
 * the folder was deleted would stay for the next patient. The caller aborts it when leaving.
 */
export function beginMedicalDownload() {
  const download = new AbortController()
  downloads.add(download)
  download.signal.addEventListener('abort', () => downloads.delete(download))
  return download
}

export async function removeMedicalFiles() {
  for (const download of [...downloads]) download.abort()
  await deleteFolder(medicalFilesFolder)
}
