import {type Translate, useTranslation} from '@/i18n'
import {type PickerOptions, pickFromCamera, pickFromLibrary} from '@/platform/media'
import {showAlert} from '@/utils/showAlert'

/** Nothing when the user picks none, or when the picker fails. */
async function tryPick(
  pick: typeof pickFromCamera | typeof pickFromLibrary,
  options: PickerOptions,
  t: Translate,
) {
  try {
    return (await pick(options)) ?? undefined
  } catch {
    showAlert(t('errors.error'), t('errors.tryLaterHint'))
    return undefined
  }
}

/** Photos and videos from the camera and from the library. */
export function useMediaPicker() {
  const {t} = useTranslation()
  return {
    launchCamera: (options: PickerOptions = {}) => tryPick(pickFromCamera, options, t),
    launchImageLibrary: (options: PickerOptions = {}) => tryPick(pickFromLibrary, options, t),
  }
}
