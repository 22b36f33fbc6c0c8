/*
 * Asks whether the account should really be deleted. It keeps no state and deletes nothing itself:
 * the caller decides when it is visible and does the work.
 */
import {Dialog} from '@/components'
import {useTranslation} from '@/i18n'

interface DeleteAccountDialogProps {
  isVisible: boolean
  onClose: () => void
  /**
   * Called from the destructive button alone; the cancel button carries no handler of its own.
   */
  onConfirm: () => void
}

export function DeleteAccountDialog({isVisible, onClose, onConfirm}: DeleteAccountDialogProps) {
  const {t} = useTranslation()
  return (
    <Dialog
      isVisible={isVisible}
      onClose={onClose}
      title={t('Settings.deleteAccountConfirmDialog.title')}
      text={t('Settings.deleteAccountConfirmDialog.text')}
      actions={[
        {text: t('Settings.deleteAccountConfirmDialog.cancel'), isBold: true},
        {
          text: t('Settings.deleteAccountConfirmDialog.deleteAccount'),
          isDestructive: true,
          onPress: onConfirm,
        },
      ]}
    />
  )
}
