import {useEffect, useEffectEvent, useRef} from 'react'
import {qk, queryClient} from '@/api'
import type {StoryItem} from '@/api/schema'
import {Markdown} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {getShownStories} from '@/screens/stories'
import {
  initMediaCache,
  openStory,
  selectCurrentStoryId,
  selectIsInitialized,
  useAppDispatch,
  useAppSelector,
} from '@/store'
import {openAddress} from '@/utils/openAddress'
import {showAlert} from '@/utils/showAlert'
import {extractPromoId, extractStoryId} from './appLinks'

/** A text whose links may lead to a promotion, to a story, or to a page of the web. */
export function MarkdownWithLinks({text}: {text: string}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const hasOpenedStory = useRef(false)

  const showStory = (storyId: number) => {
    const story = getStoriesFromCache().find(story => story.storyId === storyId)
    if (!story) {
      showAlert(
        t('StoriesWidget.unavailableStoryAlert.title'),
        t('StoriesWidget.unavailableStoryAlert.description'),
      )
      return
    }
    hasOpenedStory.current = true
    dispatch(initMediaCache([story]))
    dispatch(openStory(story))
  }

  const follow = (address: string) => {
    const promoId = extractPromoId(address)
    if (promoId) return navigation.push('PromoAction', {promoAction: {id: promoId}})
    const storyId = extractStoryId(address)
    if (storyId) return showStory(storyId)
    openAddress(address)
  }

  // The opened story has replaced all others in the store, which other tabs show. Once the patient has
  // signed out there is nothing to bring back.
  const restoreStories = useEffectEvent(() => {
    if (!hasOpenedStory.current) return
    hasOpenedStory.current = false
    dispatch((_dispatch, getState) => {
      if (selectIsInitialized(getState())) dispatch(initMediaCache(getStoriesFromCache()))
    })
  })
  const isStoryOpen = useAppSelector(state => !!selectCurrentStoryId(state))
  useEffect(() => {
    if (!isStoryOpen) restoreStories()
  }, [isStoryOpen])
  useEffect(() => () => restoreStories(), [])

  return <Markdown text={text} onLinkPress={follow} />
}

const getStoriesFromCache = () =>
  getShownStories(queryClient.getQueryData<{stories?: StoryItem[]}>([...qk.storyList, {}])?.stories)
