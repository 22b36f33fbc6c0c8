import {pickDocument} from '@/platform/documents'
import {pickFromLibrary} from '@/platform/media'
import {showFlashMessage} from '@/utils/flashMessage'
import type {PickedChatFile} from '../../sending/pickedFile'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {showActionSheet} from '../../utils/actionSheet'

/** Asks for a photo or a document and hands it on. */
export function useAttach(onSelectFile: (file: PickedChatFile) => unknown) {
  const {t} = useChatTranslation()

  const pick = (read: () => Promise<PickedChatFile | undefined>) => async () => {
    try {
      const file = await read()
      if (file) onSelectFile(file)
    } catch {
      showFlashMessage({text: t('fileError'), kind: 'danger'})
    }
  }

  return () =>
    showActionSheet({
      options: [
        {
          text: t('addAttachment.uploadPhoto'),
          onPress: pick(async () => (await pickFromLibrary({mediaType: 'photo'}))?.[0]),
        },
        {text: t('addAttachment.uploadDocument'), onPress: pick(pickDocument)},
        {text: t('addAttachment.cancel')},
      ],
    })
}
