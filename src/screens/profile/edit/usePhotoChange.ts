import {useRef, useState} from 'react'
import {$api, fetchClient, invalidate, QueryKeys, showApiError} from '@/api'
import type {OwnerQuery} from '@/api/schema'
import {appendFile} from '@/platform/formFile'
import type {PickedAsset} from '@/platform/media'
import {formatFilePrefix, removeFilePrefix, resizeImage, tryConvertHeicToJpeg} from '@/utils/files'

const LARGEST = 400

/** A new picture, or the wish to have none, until it is saved. */
export function usePhotoChange({mmkId, clinicId}: OwnerQuery) {
  /** Null when the picture is to be deleted. It stays after saving, for the screen. */
  const [chosen, setChosen] = useState<PickedAsset | null>()
  /** The same, but only until it is saved. Another picture may be chosen during that. */
  const unsaved = useRef<PickedAsset | null>(undefined)
  const [isUploading, setIsUploading] = useState(false)
  const deletion = $api.useMutation('delete', '/user/photo')

  const choose = (picture: PickedAsset | null) => {
    unsaved.current = picture
    setChosen(picture)
  }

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

  const sendUnsaved = async () => {
    while (unsaved.current !== undefined) {
      const picture: PickedAsset | null = unsaved.current
      setIsUploading(!!picture)
      if (picture) await upload(picture)
      else await deletion.mutateAsync({body: {mmkId, clinicId}})
      if (unsaved.current === picture) unsaved.current = undefined
      invalidate(QueryKeys.userProfile)
    }
  }

  const savePhoto = async () => {
    if (unsaved.current === undefined) return 'unchanged'
    try {
      await sendUnsaved().finally(() => setIsUploading(false))
      return 'saved'
    } catch (error) {
      showApiError(error)
      return 'refused'
    }
  }

  return {
    held: chosen ?? undefined,
    isDeleted: chosen === null,
    isUploading,
    isBusy: isUploading || deletion.isPending,
    holdPhoto: choose,
    deletePhoto: () => choose(null),
    savePhoto,
  }
}

async function prepare(picture: PickedAsset) {
  const original = await tryConvertHeicToJpeg({...picture, uri: removeFilePrefix(picture.uri)})
  const small = await resizeImage(original, LARGEST, LARGEST, 'JPEG', 100)
  // A picture that was made smaller is a JPEG now.
  return small.uri === original.uri ? small : {...small, type: 'image/jpeg'}
}
