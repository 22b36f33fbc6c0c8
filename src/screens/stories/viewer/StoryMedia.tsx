/*
 * Shows the current page of one story as a picture or a video, and turns the page when its time or
 * its film is over. It waits for the listeners to have the file ready, shows a loader until then,
 * and starts the play once the file has loaded and the story is the open one. Load errors go to
 * the store, from where StoryControls shows them.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {StoryItem} from '@/api/schema'
import {Image, Loader} from '@/components'
import {useTranslation} from '@/i18n'
import {useFileSource} from '@/platform/files'
import {
  getMediaCachePrimaryKey,
  MediaType,
  nextMedia,
  playStory,
  selectCurrentMedia,
  selectCurrentMediaForStory,
  selectIsCurrentStory,
  selectIsPaused,
  selectIsSoundOn,
  setMediaError,
  useAppDispatch,
  useAppSelector,
} from '@/store'
import {rem} from '@/theme'
import {StoryVideo} from './StoryVideo'
import {useMediaTimer} from './useMediaTimer'

interface StoryMediaProps {
  story: StoryItem
  /** For screen readers, since the pictures have no descriptions. */
  name: string
}

/** The picture or video of a story that is shown, or would be shown first. */
export function StoryMedia({story: {storyId}, name}: StoryMediaProps) {
  const {t} = useTranslation()
  const dispatch = useAppDispatch()
  const media = useAppSelector(selectCurrentMediaForStory(storyId))
  const isActive = useAppSelector(selectIsCurrentStory(storyId))
  // A neighbour of the open story is mounted too, and must stand still whatever the store's pause
  // says.
  const isPaused = useAppSelector(selectIsPaused) || !isActive
  const isSoundOn = useAppSelector(selectIsSoundOn)
  const source = useFileSource(media?.isReady ? media.path : undefined)

  const [loadedSource, setLoadedSource] = useState<string>()
  // The loaded address is kept instead of a flag, so another file counts as not loaded until its
  // own onLoad.
  const isLoaded = !!source && loadedSource === source
  useEffect(() => {
    // A neighbour may load early. It starts nothing until it becomes the open story.
    if (isActive && isLoaded) dispatch(playStory())
  }, [isActive, isLoaded, dispatch])

  // A film's end and the end of its time may come together. The page is turned only once.
  const goOn = () =>
    dispatch((_dispatch, getState) => {
      const shown = selectCurrentMedia(getState())
      // If page 2 is over twice, the second call finds page 3 shown and does nothing.
      if (shown?.storyId === storyId && shown.id === media?.id) dispatch(nextMedia())
    })
  useMediaTimer({media, isActive, isPaused, onTimerEnd: goOn})

  if (!media || media.isError) return null
  if (!source) return <Loader fill />

  const load = () => setLoadedSource(source)
  const fail = () =>
    dispatch(
      setMediaError({
        ...getMediaCachePrimaryKey(media),
        error: t('StoriesWidget.mediaPlayError'),
      }),
    )
  // The frame is one element for screen readers. With the address as key, another file gets a
  // fresh picture or player.
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={name} style={styles.frame}>
      {media.type === MediaType.Image && (
        <Image
          key={source}
          source={{uri: source}}
          contentFit="cover"
          onLoad={load}
          onError={fail}
          style={styles.fill}
        />
      )}
      {media.type === MediaType.Video && (
        <StoryVideo
          key={source}
          source={source}
          isActive={isActive}
          isPaused={isPaused}
          isSoundOn={isSoundOn}
          onLoad={load}
          onError={fail}
          onEnd={goOn}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {flex: 1, marginVertical: rem(16), borderRadius: rem(20), overflow: 'hidden'},
  fill: {flex: 1},
})
