/*
 * Answers requests for pictures: SVG drawings of doctors, specialities, clinics and promotions,
 * and PNG images or films for stories. The routes pick the item by numbers in the query and give
 * its drawing, or undefined, to `answerSvg`, which turns a missing one into a 404. Stories send
 * their own answers, because they have to be rendered or read from disk first.
 */
import {readFile} from 'node:fs/promises'
import path from 'node:path'
import type {Context} from 'hono'
import type {Clinic} from './clinic'
import {promoActions} from './data/promoActions'
import {specialities} from './data/specialities'
import {stories} from './data/stories'
import {clinicPhoto} from './drawings/clinicPhotos'
import {toPng} from './drawings/png'
import {portrait} from './drawings/portrait'
import {promoPicture, specialityCard, specialityIcon, storyPicture} from './drawings/posters'
import {Refusal, type Routes} from './routes'

/** Pictures that everybody may see. The app asks for them by address, without its usual headers. */
export function addPictureRoutes(clinic: Clinic, {app}: Routes) {
  app.get('/clinic/doctorPhoto', c => {
    // A missing parameter becomes NaN, which equals no id, so the request ends in a 404.
    const id = Number(c.req.query('doctorId'))
    const doctor = clinic.schedules.find(schedule => schedule.doctor.id === id)?.doctor
    // The patronymic's ending chooses the portrait: 'Ивановна' gives 'F', while 'Иванович' or no
    // middle name gives 'M'.
    return answerSvg(c, doctor && portrait(id, doctor.middleName?.endsWith('а') ? 'F' : 'M'))
  })
  app.get('/clinic/iconSpecializationImage', c => {
    const speciality = findById(specialities, c)
    return answerSvg(c, speciality && specialityIcon(speciality.icon))
  })
  app.get('/clinic/specializationImage', c => {
    const speciality = findById(specialities, c)
    return answerSvg(c, speciality && specialityCard(speciality.icon, speciality.id))
  })
  app.get('/clinic/image', c =>
    answerSvg(c, clinicPhoto(Number(c.req.query('clinicId')), Number(c.req.query('imageIndex')))),
  )
  app.get('/clinic/promoPicture', c => {
    const promo = findById(promoActions(), c)
    return answerSvg(c, promo && promoPicture(promo.icon, promo.id))
  })

  app.get('/story/media', async c => {
    const story = stories.find(({storyId}) => storyId === Number(c.req.query('storyId')))
    const storyPage = story?.pages[Number(c.req.query('mediaIndex'))]
    if (!story || !storyPage) throw new Refusal(404, 'notFound')
    // A page with `film` names a file in the data folder, which is read whole into memory; the
    // others are drawn on request.
    if ('film' in storyPage) {
      const film = await readFile(path.join(__dirname, 'data', storyPage.film))
      return c.body(new Uint8Array(film), 200, {'content-type': 'video/webm', ...KEEP})
    }
    const png = await toPng(storyPicture(storyPage, story.storyId), 1080)
    return c.body(png, 200, {'content-type': 'image/png', ...KEEP})
  })
}

/**
 * Caches may keep a picture for 86400 seconds, one day, so a changed drawing can take that long to
 * show.
 */
const KEEP = {'cache-control': 'public, max-age=86400'}

function answerSvg(c: Context, svg?: string) {
  if (!svg) throw new Refusal(404, 'notFound')
  return c.body(svg, 200, {'content-type': 'image/svg+xml', ...KEEP})
}

const findById = <Item extends {id: number}>(items: Item[], c: Context) =>
  items.find(({id}) => id === Number(c.req.query('id')))
