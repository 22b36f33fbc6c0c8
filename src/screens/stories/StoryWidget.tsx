import {useEffect} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import type {StoryItem} from '@/api/schema'
import {Image, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {Gradient} from '@/primitives/gradient'
import {useIsFocused} from '@/scenes'
import {
  initStories,
  openStory,
  selectIsCallShown,
  selectIsChatShown,
  selectIsInitialized,
  useAppDispatch,
  useAppSelector,
} from '@/store'
import {rem, theme, useSkeletonColors, useTheme} from '@/theme'
import {useStories} from './useStories'

/** The clinic's stories as round pictures. One may open by itself. */
export function StoryWidget({isAutoPlayStoryEnabled = false}: {isAutoPlayStoryEnabled?: boolean}) {
  const dispatch = useAppDispatch()
  const isInitialized = useAppSelector(selectIsInitialized)
  const {stories, isLoaded, isFetching, isStale} = useStories()

  // No story opens by itself while the patient is in another screen, the chat or a call.
  const isCovered = useAppSelector(state => selectIsChatShown(state) || selectIsCallShown(state))
  const isInFront = useIsFocused() && !isCovered

  // An older list may not know yet that its story was seen, and would open it again. When it
  // can't be refreshed, its stories are still shown, but none opens by itself.
  const canBegin = !isInitialized && isLoaded && !isFetching && stories.length > 0
  useEffect(() => {
    if (!canBegin) return
    const isAutoPlayEnabled = isAutoPlayStoryEnabled && isInFront && !isStale
    dispatch(initStories({stories, isAutoPlayEnabled}))
  }, [canBegin])

  if (!isInitialized || !stories.length) return null
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {stories.map((story, index) => (
        <StoryPreview
          key={story.storyId}
          story={story}
          place={index + 1}
          onPress={() => dispatch(openStory(story))}
        />
      ))}
    </ScrollView>
  )
}

interface StoryPreviewProps {
  story: StoryItem
  place: number
  onPress: () => void
}

/** A coloured ring marks what hasn't been seen yet. */
function StoryPreview({story: {isOpened, previewImage}, place, onPress}: StoryPreviewProps) {
  const {t} = useTranslation()
  const {colorsLightTheme} = useTheme()
  const {backgroundColor} = useSkeletonColors()
  const borderColor = isOpened ? 'transparent' : colorsLightTheme.white
  return (
    <TouchableOpacity accessibilityLabel={`${t('StoriesWidget.story')} ${place}`} onPress={onPress}>
      <Gradient
        colors={isOpened ? ['transparent', 'transparent'] : ['#6157FF', '#F57069']}
        start={{x: 0, y: 0}}
        end={{x: 1, y: 1}}
        style={styles.ring}
      >
        <Image
          source={{uri: `data:image;base64,${previewImage}`}}
          contentFit="cover"
          // Without a background, the ring's colours would fill the circle until the picture is there.
          style={[styles.picture, {borderColor, backgroundColor}]}
        />
      </Gradient>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  strip: {
    gap: rem(16),
    paddingHorizontal: theme.screenHSpace,
    paddingTop: rem(8),
    paddingBottom: rem(24),
  },
  ring: {
    width: rem(76),
    height: rem(76),
    borderRadius: rem(38),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  picture: {width: rem(72), height: rem(72), borderRadius: rem(36), borderWidth: 1},
})
