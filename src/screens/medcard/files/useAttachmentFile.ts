import {useEffect, useState} from 'react'
import {type TranslationKey, useTranslation} from '@/i18n'
import {deleteFile, saveCopy} from '@/platform/files'
import {shareFile} from '@/platform/share'
import type {AttachmentViewParams} from '@/scenes'
import {beginMedicalDownload} from '@/storage/medicalFiles'
import {downloadFile} from '@/utils/files'
import {getIsNetworkAvailable} from '@/utils/getIsNetworkAvailable'
import {getMimeType} from '@/utils/mimeTypes'
import {showAlert} from '@/utils/showAlert'
import {ensureMMKFilesCacheDir, getExpectedCachePath, getValidCachedPath} from './fileCache'

interface Attachment {
  cachedFileUri?: string
  isDownloading?: boolean
  /** of the download, in percent */
  progress?: number
  failure?: TranslationKey
}

/** The copy of a record's file on this device, which is downloaded once, and what can be done with it. */
export function useAttachmentFile({
  fileUrl,
  fileName,
  fileExtension,
}: Pick<AttachmentViewParams, 'fileUrl' | 'fileName' | 'fileExtension'>) {
  const {t} = useTranslation()
  const [attachment, setAttachment] = useState<Attachment>({})
  const [attempt, setAttempt] = useState(1)
  const {cachedFileUri, isDownloading = false, progress = 0, failure} = attachment
  const mimeType = getMimeType(fileExtension)

  useEffect(() => {
    const download = beginMedicalDownload()
    loadAttachment(fileUrl, fileExtension, download.signal, state => {
      if (!download.signal.aborted) setAttachment(state)
    })
    return () => download.abort()
  }, [fileUrl, fileExtension, attempt])

  /** Loads the file again. A copy that can't be shown may be damaged, but offline there is no other. */
  const retry = async () => {
    if (cachedFileUri && getIsNetworkAvailable()) await deleteFile(cachedFileUri)
    setAttachment({})
    setAttempt(attempt + 1)
  }

  const handleDownload = async () => {
    if (!cachedFileUri) return
    // The ending stays, also where the phone would add it: it doesn't know every kind of file.
    const hasEnding = fileName.toLowerCase().endsWith(fileExtension.toLowerCase())
    const name = hasEnding ? fileName : `${fileName}${fileExtension}`
    try {
      const savedName = await saveCopy(cachedFileUri, name, mimeType)
      if (savedName) showAlert(t('errors.downloadFileSuccess'), savedName)
    } catch (error) {
      showAlert(t('errors.downloadFileError'), error instanceof Error ? error.message : undefined)
    }
  }

  const handleShare = async () => {
    if (cachedFileUri) await shareFile(cachedFileUri, t('document'), mimeType).catch(() => {})
  }

  return {
    cachedFileUri,
    isDownloading,
    progress,
    error: failure && t(failure),
    retry,
    handleDownload,
    handleShare,
  }
}

async function loadAttachment(
  address: string,
  extension: string,
  signal: AbortSignal,
  tell: (attachment: Attachment) => void,
) {
  const copy = await getValidCachedPath(address, extension)
  if (copy) return tell({cachedFileUri: copy})
  if (!getIsNetworkAvailable()) return tell({failure: 'errors.fileNotAvailableOffline'})

  const path = getExpectedCachePath(address, extension)
  const tellProgress = (progress: number) => tell({isDownloading: true, progress})
  await ensureMMKFilesCacheDir().catch(() => {})
  const file = await downloadFile(address, path, tellProgress, signal)
  tell(file ? {cachedFileUri: file.uri} : {failure: 'errors.downloadFileError'})
}
