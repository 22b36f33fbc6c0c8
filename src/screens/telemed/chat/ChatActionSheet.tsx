import {useEffect, useEffectEvent, useState, useSyncExternalStore} from 'react'
import {hideActionSheet, shownActionSheet} from '@/chat/utils/actionSheet'
import {ActionSheet, useModal} from '@/components'
import {selectIsChatShown, useAppSelector} from '@/store'

/** Shows the chat's action sheets in the app's own style. */
export function ChatActionSheet() {
  const asked = useSyncExternalStore(shownActionSheet.subscribe, shownActionSheet.get)
  // The texts stay while the sheet slides away.
  const [sheet, setSheet] = useState(asked)
  if (asked && asked !== sheet) setSheet(asked)

  const {modalId, showModal, closeModal} = useModal({onClose: hideActionSheet})
  // The sheet would also cover the PIN, so it shows only together with the chat.
  const isWanted = useAppSelector(selectIsChatShown) && asked
  const follow = useEffectEvent(() => (isWanted ? showModal() : closeModal()))
  useEffect(() => {
    follow()
  }, [isWanted])

  return (
    <ActionSheet
      modalId={modalId}
      closeModal={closeModal}
      title={sheet?.title}
      message={sheet?.message}
      actions={(sheet?.options ?? []).map(({text, ...option}) => ({title: text, ...option}))}
    />
  )
}
