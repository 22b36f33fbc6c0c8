import {lazy, Suspense} from 'react'
import {ModalWindow} from '@/components'
import {selectCurrentStoryId, setStoryMedia, useAppDispatch, useAppSelector} from '@/store'

const StoryViewer = lazy(() => import('./viewer/StoryViewer'))

/** The open story over the whole app, wherever it was opened. */
export function StoryModal() {
  const dispatch = useAppDispatch()
  const isOpen = useAppSelector(state => !!selectCurrentStoryId(state))
  return (
    <ModalWindow isVisible={isOpen} onBack={() => dispatch(setStoryMedia())}>
      <Suspense fallback={null}>{isOpen && <StoryViewer />}</Suspense>
    </ModalWindow>
  )
}
