/*
 * Asks for access to the phone's photos and videos and reads them in pages, both kinds together
 * when none is named.
 */
import {getAssetsAsync, MediaType, requestPermissionsAsync, SortBy} from 'expo-media-library/legacy'
import type {PhotoLibrary} from './photoLibrary.types'

const KINDS = {photo: [MediaType.photo], video: [MediaType.video]}

export const photoLibrary: PhotoLibrary = {
  requestAccess: async () => (await requestPermissionsAsync()).granted,
  readPage: async ({count, after, kind}) => {
    const {assets, endCursor, hasNextPage} = await getAssetsAsync({
      first: count,
      after,
      mediaType: kind ? KINDS[kind] : [MediaType.photo, MediaType.video],
      sortBy: [SortBy.creationTime],
    })
    // The cursor is withheld after the last page, so an absent `next` ends the reading; otherwise
    // it goes back in as `after`.
    return {
      items: assets.map(({id, uri, width, height, mediaType}) => ({
        id,
        uri,
        width,
        height,
        isVideo: mediaType === MediaType.video,
      })),
      next: hasNextPage ? endCursor : undefined,
    }
  },
}
