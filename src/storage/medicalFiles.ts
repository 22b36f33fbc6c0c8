import {cacheFolder} from '@/platform/files'

/** Holds the downloaded files of medical records. Sign-out deletes it. */
export const medicalFilesFolder = `${cacheFolder}mmk_files/`
