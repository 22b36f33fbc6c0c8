import {cacheFolder, deleteFolder} from '@/platform/files'

/** Holds the downloaded files of medical records. */
export const medicalFilesFolder = `${cacheFolder}mmk_files/`

const downloads = new Set<AbortController>()

/**
 * For a download into the folder; its owner ends it when leaving. What arrived after the folder has
 * gone would stay for the next patient.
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
