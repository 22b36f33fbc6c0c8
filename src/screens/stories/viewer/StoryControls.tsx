/*
 * Draws the layer over one story: progress bars, sound and close buttons, the failure message, the
 * link and the like. What it shows comes from the store's current page for this story, and its
 * buttons answer mostly by dispatching actions that the store and the story listeners carry out.
 * Likes and link presses go to the server directly from the footer. The viewer also mounts this
 * layer for the neighbours of the open story, so being mounted doesn't mean being open.
 */
import {StyleSheet, View} from 'react-native'
import {$api, invalidate, QueryKeys} from '@/api'
import type {StoryItem} from '@/api/schema'
import {GradientButton, TextButton, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {
  getMediaCachePrimaryKey,
  MediaType,
  refreshMediaCache,
  selectCurrentMediaForStory,
  selectIsCurrentStory,
  selectIsPaused,
  selectIsSoundOn,
  setStoryMedia,
  toggleSoundOnOff,
  useAppDispatch,
  useAppSelector,
} from '@/store'
import {AppText, createStylesHook, type IconName, rem, TavIcon, withOpacity} from '@/theme'
import {AnalyticEventName, analytics} from '@/utils/analytics'
import {openOutside} from '@/utils/openAddress'
import {ProgressBarItem} from './ProgressBarItem'

/** What lies over a story: its progress and its buttons. */
export function StoryControls({story}: {story: StoryItem}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const dispatch = useAppDispatch()
  const media = useAppSelector(selectCurrentMediaForStory(story.storyId))
  // False for a neighbour that is only mounted in advance. Its bars then stay empty and paused.
  const isOpen = useAppSelector(selectIsCurrentStory(story.storyId))
  const isPaused = useAppSelector(selectIsPaused)
  const isSoundOn = useAppSelector(selectIsSoundOn)
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!media) return null

  // The failure comes first, so the header and footer lie over it and closing stays possible. Its
  // containers let touches through (box-none), so that taps beside the buttons reach the story
  // beneath. Every bar gets the duration of the shown page, but only the current bar uses it. That
  // bar stays empty until the file is ready, so no time runs during a download.
  return (
    <>
      {media.isError && (
        <View pointerEvents="box-none" style={styles.failure}>
          <AppText role="alert" align="center" style={styles.failureText}>
            {media.error ?? t('StoriesWidget.mediaCacheError')}
          </AppText>
          <TextButton
            textStyle={[styles.failureText, styles.refresh]}
            onPress={() => dispatch(refreshMediaCache(getMediaCachePrimaryKey(media)))}
          >
            {t('common.refresh')}
          </TextButton>
        </View>
      )}
      <View pointerEvents="box-none" style={styles.header}>
        <View aria-hidden style={styles.progress}>
          {story.media?.map((_info, index) => (
            <ProgressBarItem
              // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place.
              key={index}
              phase={getPhase(index, media.index)}
              durationMs={media.durationMs}
              isPaused={isPaused || !isOpen}
              isReset={!media.isReady || !isOpen}
            />
          ))}
        </View>
        <View pointerEvents="box-none" style={styles.buttons}>
          {media.type === MediaType.Video && (
            <IconOnTransparentCircle
              icon={isSoundOn ? 'volume-on' : 'volume-off'}
              label={t(isSoundOn ? 'StoriesWidget.soundOff' : 'StoriesWidget.soundOn')}
              onPress={() => dispatch(toggleSoundOnOff())}
            />
          )}
          <IconOnTransparentCircle
            icon="close"
            label={t('common.close')}
            onPress={() => dispatch(setStoryMedia())}
          />
        </View>
      </View>
      <Footer story={story} />
    </>
  )
}

/**
 * With the second of three pages shown (shownIndex 1), the bars are past, current and future.
 */
function getPhase(index: number, shownIndex: number) {
  if (index === shownIndex) return 'current'
  return index < shownIndex ? 'past' : 'future'
}

function Footer({story: {storyId, url, isLiked}}: {story: StoryItem}) {
  const {t} = useTranslation()
  const styles = useStyles()
  // One mutation serves both the like and the link press, and each success has the list of stories
  // read again.
  const {mutate, isPending, isSuccess, variables} = $api.useMutation('post', '/story/state', {
    onSuccess: () => invalidate(QueryKeys.stories),
  })
  // Red at once: the list of stories knows of the like only after it has been read again.
  const isLikeSent = (isPending || isSuccess) && variables?.body?.state === 'liked'
  const isRed = isLiked || isLikeSent

  const like = () => {
    // The server's state is called 'liked', while the analytics action is 'like'.
    mutate({body: {storyId, state: 'liked'}})
    analytics.reportEvent({
      name: AnalyticEventName.Stories,
      attributes: {id: storyId, action: 'like'},
    })
  }
  // The address opens at once, without waiting for the server to take the report.
  const openLink = (address: string) => {
    mutate({body: {storyId, state: 'clicked'}})
    openOutside(address)
  }

  // The link's box takes up the free width even without an address, which keeps the heart at the
  // right edge. A red heart gets no onPress and is thereby disabled, so a like is neither repeated
  // nor taken back here.
  return (
    <View pointerEvents="box-none" style={styles.footer}>
      <View pointerEvents="box-none" style={styles.link}>
        {!!url && (
          <GradientButton onPress={() => openLink(url)}>{t('common.showMore')}</GradientButton>
        )}
      </View>
      <IconOnTransparentCircle
        icon="heart"
        label={t('StoriesWidget.like')}
        size={46}
        iconSize={24}
        iconStyle={isRed ? styles.liked : styles.notLiked}
        isSelected={isRed}
        onPress={isRed ? undefined : like}
      />
    </View>
  )
}

/**
 * Leaving out onPress disables the button, for touch as well as for screen readers.
 */
interface IconOnTransparentCircleProps {
  icon: IconName
  label: string
  size?: number
  iconSize?: number
  iconStyle?: {color: string}
  isSelected?: boolean
  onPress?: () => void
}

/**
 * The radius is half the size, so a size of 46 gives a radius of 23 and the shape stays round
 * whatever size is passed.
 */
function IconOnTransparentCircle({
  icon,
  label,
  size = rem(40),
  iconSize = 16,
  iconStyle,
  isSelected,
  onPress,
}: IconOnTransparentCircleProps) {
  const styles = useStyles()
  return (
    <TouchableOpacity
      accessibilityLabel={label}
      accessibilityState={{selected: isSelected, disabled: !onPress}}
      disabled={!onPress}
      hitSlop={rem(8)}
      onPress={onPress}
      style={[styles.circle, {width: size, height: size, borderRadius: size / 2}]}
    >
      <TavIcon name={icon} size={iconSize} style={iconStyle} />
    </TouchableOpacity>
  )
}

/**
 * Failure, header and footer are each placed absolutely over the page, so none of them moves when
 * another is missing.
 */
const useStyles = createStylesHook(colors => ({
  failure: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    padding: rem(32),
  },
  failureText: {color: colors.staticWhite},
  refresh: {textDecorationLine: 'underline'},
  header: {position: 'absolute', top: rem(32), left: 0, right: 0},
  progress: {flexDirection: 'row', paddingHorizontal: rem(16)},
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: rem(8),
    marginTop: rem(18),
    marginRight: rem(16),
  },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: rem(32),
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(16),
    paddingHorizontal: rem(16),
  },
  link: {flex: 1},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withOpacity(colors.staticWhite, 50),
  },
  liked: {color: colors.redBrick},
  notLiked: {color: colors.basedBlue},
}))
