/*
 * Publishes stories, promotions and questions. Their content is the same for all readers; what
 * differs is whether a story was opened or liked, kept in clinic.storyStates under account and
 * story together. /story/state writes there and /story/list reads it back by the same key.
 */
import type {StoryItem} from '@/api/schema'
import type {Clinic} from './clinic'
import {faq} from './data/faq'
import {promoActions} from './data/promoActions'
import {stories} from './data/stories'
import {toPng} from './drawings/png'
import {storyPreview} from './drawings/posters'
import type {Routes} from './routes'

/** Stories, promotions and questions: what the clinic publishes for everybody. */
export function addNewsRoutes(clinic: Clinic, routes: Routes) {
  routes.guest('get', '/story/list', async ({account}) => ({
    stories: await Promise.all(
      stories.map(async ({pages, icon, ...story}, index): Promise<StoryItem> => {
        const states = clinic.storyStates.get(keyOf(story.storyId, account?.id))
        // The story's number is also the seed, so its preview keeps its colours wherever it stands
        // in the list.
        const preview = await toPng(storyPreview(icon, story.storyId), 200)
        return {
          ...story,
          autoShow: clinic.desk.showsStory && index === 0,
          media: pages.map(page => ({
            contentType: 'film' in page ? 'video/webm' : 'image/png',
            duration: page.duration,
          })),
          previewImage: Buffer.from(preview).toString('base64'),
          isOpened: !!states?.has('opened'),
          isLiked: !!states?.has('liked'),
        }
      }),
    ),
  }))

  routes.guest('post', '/story/state', ({account, body}) => {
    const key = keyOf(body.storyId, account?.id)
    // Adds to a copy of the earlier states, so liking a story keeps it opened and repeating a
    // state changes nothing. The first state starts from an empty set.
    clinic.storyStates.set(key, new Set(clinic.storyStates.get(key)).add(body.state))
  })

  routes.open('get', '/clinic/promoActions', ({query}) =>
    promoActions().filter(({id}) => !query.id || id === query.id),
  )
  routes.open('get', '/faq', () => faq)
}

/** All guests together count as one account. */
const keyOf = (storyId: number, accountId = 0) => `${accountId}-${storyId}`
