/*
 * Shows the avatar with a pencil badge and opens a sheet from which a picture is picked, taken or
 * deleted. A new picture passes through the AvatarPreview screen, and on confirmation it is handed
 * to photo.holdPhoto, where it waits until the profile is saved; nothing is uploaded from here.
 * The avatar prefers the held picture to the one on record, and a pending deletion hides the
 * latter.
 */
import {StyleSheet, View} from 'react-native'
import type {UserInfo} from '@/api/schema'
import {ActionSheet, Avatar, Loader, TouchableOpacity, useModal} from '@/components'
import {useTranslation} from '@/i18n'
import {openAppSettings} from '@/platform/links'
import type {PickedAsset} from '@/platform/media'
import {tryRequestPermissions} from '@/platform/permissions'
import {useNavigation} from '@/scenes'
import {createStylesHook, rem, TavIcon} from '@/theme'
import {getMimeType} from '@/utils/mimeTypes'
import {showAlert} from '@/utils/showAlert'
import {useMediaPicker} from './useMediaPicker'
import type {usePhotoChange} from './usePhotoChange'

interface PhotoBlockProps {
  record: UserInfo
  /** When the record was read. As the cache's key it tells a new picture from the old one. */
  readAt: number
  photo: ReturnType<typeof usePhotoChange>
}

/** The picture, and the ways to another one. */
export function PhotoBlock({record, readAt, photo}: PhotoBlockProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {modalId, showModal, closeModal} = useModal()
  const {pickPhoto, takePhoto} = useNewPhoto(photo.holdPhoto)
  // A held picture brings up the delete action too, even when the record has none.
  const hasPhoto = !!record.photoUrl || !!photo.held

  return (
    <View style={styles.block}>
      <TouchableOpacity
        accessibilityLabel={t('AvatarPreview.routeName')}
        disabled={photo.isBusy}
        onPress={showModal}
      >
        <Avatar
          fileUrl={photo.held?.uri}
          url={photo.isDeleted ? undefined : record.photoUrl}
          isAuthTokenRequired
          cacheKey={String(readAt)}
          style={styles.photo}
        />
        {photo.isUploading && (
          <View style={styles.uploading}>
            <Loader bare small />
          </View>
        )}
        <View style={styles.pencil}>
          <TavIcon name="pencil-edit" style={styles.pencilIcon} />
        </View>
      </TouchableOpacity>
      <ActionSheet
        modalId={modalId}
        closeModal={closeModal}
        actions={[
          {title: t('EditProfile.avatarOptions.photo'), onPress: pickPhoto},
          {title: t('EditProfile.avatarOptions.camera'), onPress: takePhoto},
          ...(hasPhoto
            ? [
                {
                  title: t('EditProfile.avatarOptions.delete'),
                  isDestructive: true,
                  onPress: photo.deletePhoto,
                },
              ]
            : []),
          {title: t('EditProfile.avatarOptions.cancel')},
        ]}
      />
    </View>
  )
}

/**
 * Both ways to a picture end in preview, which passes it to onConfirm once the user accepts it.
 */
function useNewPhoto(onConfirm: (picture: PickedAsset) => void) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {launchImageLibrary, launchCamera} = useMediaPicker()

  const preview = (picture?: PickedAsset) => {
    if (!picture) return
    // The type told by the file name wins over the one the picker reports, and JPEG is the last
    // resort. It goes along with the picture to onConfirm.
    const type = getMimeType(picture.fileName ?? '') ?? picture.type ?? 'image/jpeg'
    navigation.push('AvatarPreview', {
      asset: {uri: picture.uri},
      // The preview leaves the stack first, then the whole picture is handed over, not just the
      // uri that the preview was given. Going back without confirming holds nothing new.
      onConfirmPreview: () => {
        navigation.goBack()
        onConfirm({...picture, type})
      },
    })
  }

  // A cancelled or failed pick gives undefined, which preview ignores.
  const pickPhoto = async () => preview((await launchImageLibrary({mediaType: 'photo'}))?.[0])

  const takePhoto = async () => {
    const status = await tryRequestPermissions('CAMERA')
    // These two answers stop here; with another status the camera is tried, and tryPick shows an
    // alert if that fails.
    if (status === 'denied' || status === 'blocked') return explainRefusal()
    preview((await launchCamera({mediaType: 'photo', cameraType: 'front'}))?.[0])
  }

  const explainRefusal = () =>
    showAlert(
      t('EditProfile.cameraAccessDeniedModal.title'),
      t('EditProfile.cameraAccessDeniedModal.description'),
      [
        {text: t('EditProfile.cameraAccessDeniedModal.cancel'), style: 'cancel'},
        {text: t('EditProfile.cameraAccessDeniedModal.settings'), onPress: openAppSettings},
      ],
      {cancelable: false},
    )

  return {pickPhoto, takePhoto}
}

/**
 * The radii are half the sizes, 80 to 40 and 28 to 14, which makes circles. The uploading layer
 * repeats the photo's 40, so the two must change together.
 */
const useStyles = createStylesHook(colors => ({
  block: {alignItems: 'center', paddingVertical: rem(24)},
  photo: {width: rem(80), height: rem(80), borderRadius: rem(40)},
  uploading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(40),
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  pencil: {
    position: 'absolute',
    right: rem(-4),
    bottom: rem(-4),
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(28),
    height: rem(28),
    borderRadius: rem(14),
    backgroundColor: colors.basedBlue,
  },
  pencilIcon: {fontSize: rem(14), color: colors.staticWhite},
}))
