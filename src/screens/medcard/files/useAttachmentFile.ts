import {useEffect, useState} from 'react'
import {fetchClient} from '@/api'
import {useOneAtATime} from '@/hooks'
import {type TranslationKey, useTranslation} from '@/i18n'
import {saveCopy} from '@/platform/files'
import {shareFile} from '@/platform/share'
import type {AttachmentViewParams} from '@/scenes'
import {beginMedicalDownload} from '@/storage/medicalFiles'
import {applicationStore, selectTokens} from '@/store'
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
  const {run} = useOneAtATime()
  const [attachment, setAttachment] = useState<Attachment>({})
  const [attempt, setAttempt] = useState({isCopyDamaged: false})
  const {cachedFileUri, isDownloading = false, progress = 0, failure} = attachment
  const mimeType = getMimeType(fileExtension)

  useEffect(() => {
    const download = beginMedicalDownload()
    loadAttachment(fileUrl, fileExtension, attempt.isCopyDamaged, download.signal, state => {
      if (!download.signal.aborted) setAttachment(state)
    })
    return () => download.abort()
  }, [fileUrl, fileExtension, attempt])

  /** Loads the file again: a copy that is there and can't be shown may be damaged. */
  const retry = () => {
    setAttachment({})
    setAttempt({isCopyDamaged: !!cachedFileUri})
  }

  const save = async () => {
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

  // The phone saves one document at a time, and tells of a second press as a failure.
  const handleDownload = () => run(save)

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
  isCopyDamaged: boolean,
  signal: AbortSignal,
  tell: (attachment: Attachment) => void,
) {
  const copy = await getValidCachedPath(address, extension)
  if (copy && !isCopyDamaged) return tell({cachedFileUri: copy})

  const path = getExpectedCachePath(address, extension)
  const tellProgress = (progress: number) => tell({isDownloading: true, progress})
  await ensureMMKFilesCacheDir().catch(() => {})
  const download = (from: string) => downloadFile(from, path, tellProgress, signal)
  let file = await download(address)
  const renewed = !file && !signal.aborted && (await renewToken(address))
  if (renewed && !signal.aborted) file = await download(renewed)
  const cachedFileUri = file?.uri ?? copy
  if (cachedFileUri) return tell({cachedFileUri})
  // Only chooses the text: with some VPNs the phone wrongly reports that there is no connection.
  const isOffline = !getIsNetworkAvailable()
  tell({failure: isOffline ? 'errors.fileNotAvailableOffline' : 'errors.downloadFileError'})
}

/** The address may hold an expired token. Any request to the clinic renews it. */
async function renewToken(address: string) {
  await fetchClient.GET('/user/defaultMmkId').catch(() => {})
  const {authToken} = selectTokens(applicationStore.getState())
  const renewed = authToken && address.replace(/\btoken=[^&]*/, `token=${authToken}`)
  return renewed !== address && renewed
}
