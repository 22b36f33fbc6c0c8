import {useEffect, useEffectEvent, useState, useSyncExternalStore} from 'react'
import {hideActionSheet, shownActionSheet} from '@/chat/utils/actionSheet'
import {ActionSheet, useModal} from '@/components'
import {selectIsChatShown, useAppSelector} from '@/store'

/** Draws the chat's questions as the app draws its own. */
export function ChatActionSheet() {
  const asked = useSyncExternalStore(shownActionSheet.subscribe, shownActionSheet.get)
  // It keeps its words while it slides away.
  const [sheet, setSheet] = useState(asked)
  if (asked && asked !== sheet) setSheet(asked)

  const {modalId, showModal, closeModal} = useModal({onClose: hideActionSheet})
  // It lies over everything, the PIN too.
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
