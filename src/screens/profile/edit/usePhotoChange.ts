import {useState} from 'react'
import {$api, fetchClient, invalidate, QueryKeys, showApiError} from '@/api'
import type {OwnerQuery} from '@/api/schema'
import {appendFile} from '@/platform/formFile'
import type {PickedAsset} from '@/platform/media'
import {formatFilePrefix, removeFilePrefix, resizeImage, tryConvertHeicToJpeg} from '@/utils/files'

const LARGEST = 400

/** A new picture, or the wish to have none, until it is saved. */
export function usePhotoChange({mmkId, clinicId}: OwnerQuery) {
  const [held, setHeld] = useState<PickedAsset>()
  const [isDeleted, setIsDeleted] = useState(false)
  /** What the clinic has answered stays on the screen, but isn't sent again. */
  const [isUnsaved, setIsUnsaved] = useState(false)
  const [isUploading, setIsUploading] = useState(false)
  const deletion = $api.useMutation('delete', '/user/photo')

  const upload = async (picture: PickedAsset) => {
    const form = new FormData()
    if (mmkId) form.append('mmkId', mmkId)
    if (clinicId !== undefined) form.append('clinicId', String(clinicId))
    const asset = await prepare(picture)
    await appendFile(form, 'photo', {
      uri: formatFilePrefix(asset.uri),
      name: asset.fileName || 'photo.jpg',
      type: asset.type || 'image/jpeg',
    })
    const {error} = await fetchClient.POST('/user/photo', {body: form})
    if (error) throw error
  }

  /** Says whether the clinic has a new picture, or none, from now on. */
  const savePhoto = async () => {
    if (!isUnsaved) return false
    setIsUploading(!!held)
    try {
      if (held) await upload(held)
      else await deletion.mutateAsync({body: {mmkId, clinicId}})
      setIsUnsaved(false)
      invalidate(QueryKeys.userProfile)
      return true
    } catch (error) {
      showApiError(error)
      return false
    }
  }

  return {
    held,
    isDeleted,
    isUploading,
    isBusy: isUploading || deletion.isPending,
    holdPhoto: (picture: PickedAsset) => {
      setHeld(picture)
      setIsDeleted(false)
      setIsUnsaved(true)
    },
    deletePhoto: () => {
      setHeld(undefined)
      setIsDeleted(true)
      setIsUnsaved(true)
    },
    savePhoto: () => savePhoto().finally(() => setIsUploading(false)),
  }
}

async function prepare(picture: PickedAsset) {
  const original = await tryConvertHeicToJpeg({...picture, uri: removeFilePrefix(picture.uri)})
  const small = await resizeImage(original, LARGEST, LARGEST, 'JPEG', 100)
  // Whatever was made smaller is a JPEG now.
  return small.uri === original.uri ? small : {...small, type: 'image/jpeg'}
}
