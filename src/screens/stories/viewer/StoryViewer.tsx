/*
 * Lays the stories out in a row and moves it so that the open one fills the screen. The store says
 * which story is open; its position in the list goes to the gesture hook, whose shared values
 * shift the row sideways and let the whole viewer fall. Pictures and controls are two separate
 * layers that share one row style and therefore move together. When the open story is no longer in
 * the list, the viewer closes itself.
 */
import {type ReactNode, useEffect} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle} from 'react-native-reanimated'
import type {StoryItem} from '@/api/schema'
import {useAppState, useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {COVERED} from '@/primitives/covered'
import {
  pauseStory,
  playStory,
  selectCurrentStoryId,
  selectStoryIdsFromMediaCache,
  setStoryMedia,
  useAppDispatch,
  useAppSelector,
} from '@/store'
import {useTheme} from '@/theme'
import {useStories} from '../useStories'
import {StoryControls} from './StoryControls'
import {StoryMedia} from './StoryMedia'
import {useEffectSkipFirstRender} from './useEffectSkipFirstRender'
import {useStoryGesture} from './useStoryGesture'

/** The stories side by side, with the open one on the screen. */
export default function StoryViewer() {
  const dispatch = useAppDispatch()
  const {t} = useTranslation()
  const {colors} = useTheme()
  const {width, height} = useWindowDimensions()
  const {top, bottom} = useSafeAreaInsets()
  const shownIds = useAppSelector(selectStoryIdsFromMediaCache)
  const openId = useAppSelector(selectCurrentStoryId)
  // Only stories with pages in the media cache get a place. One that a refreshed list adds is left
  // out, since the store has no pages to show for it.
  const stories = useStories().stories.filter(({storyId}) => shownIds.includes(storyId))
  const index = stories.findIndex(({storyId}) => storyId === openId)
  // Gets the position within the filtered list, the same one that places the pages below.
  const {gesture, rowX, fallY, showPage} = useStoryGesture({index, count: stories.length})
  usePauseInBackground()

  useEffect(() => {
    if (index >= 0) showPage(index)
    // The clinic has withdrawn the open story meanwhile.
    else dispatch(setStoryMedia())
  }, [index, showPage, dispatch])

  // With a width of 400, the third page lies at 800, and a rowX of 800 brings it to the left edge.
  const rowStyle = useAnimatedStyle(() => ({transform: [{translateX: -rowX.get()}]}))
  const fallStyle = useAnimatedStyle(() => ({transform: [{translateY: fallY.get()}]}))
  // Fades with the fall: at a height of 800, a fall of 200 leaves an opacity of 0.75.
  const backdropStyle = useAnimatedStyle(() => ({opacity: 1 - fallY.get() / height}))

  /** The open story and its neighbours, each in its place. */
  const renderPages = (render: (story: StoryItem, place: number) => ReactNode) =>
    stories.map(
      (story, place) =>
        Math.abs(place - index) <= 1 && (
          <View
            key={story.storyId}
            {...(place !== index && COVERED)}
            pointerEvents="box-none"
            style={[styles.page, {width, left: place * width}]}
          >
            {render(story, place)}
          </View>
        ),
    )

  // The backdrop lies outside the falling view, so it fades in place while the story moves down.
  // Of the row, only the open story and its direct neighbours are mounted, and the neighbours
  // carry the COVERED props. The pages are keyed by story, so a neighbour keeps its loaded picture
  // or player when it becomes the open one.
  return (
    <View style={styles.fill}>
      <Animated.View
        style={[StyleSheet.absoluteFill, {backgroundColor: colors.staticBlack}, backdropStyle]}
      />
      <Animated.View style={[styles.fill, {marginTop: top, marginBottom: bottom}, fallStyle]}>
        <GestureDetector gesture={gesture}>
          {/* Without this, a browser sends a click after the touch, to whatever is there by then. */}
          <View
            onTouchEnd={event => event.cancelable && event.preventDefault()}
            style={styles.fill}
          >
            <Animated.View style={[StyleSheet.absoluteFill, rowStyle]}>
              {renderPages((story, place) => (
                <StoryMedia story={story} name={`${t('StoriesWidget.story')} ${place + 1}`} />
              ))}
            </Animated.View>
          </View>
        </GestureDetector>
        {/* Outside the gestures, so that a press on a button isn't also a tap on the story. */}
        <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, rowStyle]}>
          {renderPages(story => (
            <StoryControls story={story} />
          ))}
        </Animated.View>
      </Animated.View>
    </View>
  )
}

/**
 * Pauses the stories when the app is left and plays them again on return. Any state other than
 * 'active' counts as having left.
 */
function usePauseInBackground() {
  const dispatch = useAppDispatch()
  const isActive = useAppState() === 'active'
  useEffectSkipFirstRender(() => {
    dispatch(isActive ? playStory() : pauseStory())
  }, [isActive])
}

/**
 * A page has no horizontal place of its own here: width and left are set where it is drawn, from
 * the window's width.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  page: {position: 'absolute', top: 0, bottom: 0},
})
