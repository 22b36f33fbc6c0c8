import type {StoryItem, StoryMediaInfo} from '@/api/schema'

export const STORY_MEDIA_DEFAULT_DURATION_MS = 5000

export enum MediaType {
  Image,
  Video,
  UNKNOWN,
}

/** Names one picture or video of one story. */
export interface MediaCachePrimaryKey {
  storyId: number
  storyMediaId: number
}

/** One picture or video of a story, and how far it has been downloaded. */
export interface MediaCacheEntity {
  storyId: number
  /** its place in the story, from 1 */
  id: number
  /** the same from 0, as the server counts */
  index: number
  isFirst: boolean
  isLast: boolean
  mediaInfo: StoryMediaInfo
  type: MediaType
  fileExtension?: string
  durationMs: number
  /** downloaded: it may be shown */
  isReady: boolean
  /** address of the downloaded file */
  path?: string
  isError?: boolean
  error?: string
}

export function getMediaTypeFromContentType(contentType: string): MediaType {
  if (contentType.startsWith('image')) return MediaType.Image
  return contentType.startsWith('video') ? MediaType.Video : MediaType.UNKNOWN
}

export const parseMediaContentType = (contentType: string) => ({
  type: getMediaTypeFromContentType(contentType),
  fileExtension: contentType.split('/')[1],
})

export const mediaCachePrimaryKeyToEntityId = ({storyId, storyMediaId}: MediaCachePrimaryKey) =>
  `${storyId}-${storyMediaId}`

export const getMediaCachePrimaryKey = ({
  storyId,
  id,
}: Pick<MediaCacheEntity, 'storyId' | 'id'>): MediaCachePrimaryKey => ({storyId, storyMediaId: id})

export const mediaCacheToEntityId = (entity: MediaCacheEntity) =>
  mediaCachePrimaryKeyToEntityId(getMediaCachePrimaryKey(entity))

export const storyToMediaCacheAdapter = ({storyId, media = []}: StoryItem): MediaCacheEntity[] =>
  media.map((mediaInfo, index) => ({
    storyId,
    id: index + 1,
    index,
    isFirst: index === 0,
    isLast: index === media.length - 1,
    mediaInfo,
    ...parseMediaContentType(mediaInfo.contentType ?? ''),
    durationMs: mediaInfo.duration ? mediaInfo.duration * 1000 : STORY_MEDIA_DEFAULT_DURATION_MS,
    isReady: false,
  }))
