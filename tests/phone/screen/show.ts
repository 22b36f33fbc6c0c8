/** `npm run phone`: a page that shows the simulated phone's screen, and what there is to try. */
import fs from 'node:fs'
import path from 'node:path'
import {serve} from '@hono/node-server'
import {Hono} from 'hono'
import {openClinic} from '../clinic'
import {CLINIC} from '../network'
import {openPhone} from './byHand'
import {fontFiles} from './fonts'
import {readPicture} from './pictures'

const port = Number(process.env.PORT ?? 4070)

async function show() {
  const {address} = await openClinic({port: port + 1})
  const page = fs.readFileSync(path.join(__dirname, 'page.html'), 'utf8')
  let phone: Awaited<ReturnType<typeof openPhone>> | undefined

  const app = new Hono()
  // The app starts with each load of the page, and finds what it has kept on the phone.
  app.get('/', async context => {
    const {
      screen = '390x844',
      letters = 1,
      scheme,
      zone: timeZone = 'Europe/Moscow',
    } = context.req.query()
    const [width = 390, height = 844] = screen.split('x').map(Number)
    phone = await openPhone(
      {
        clinic: address,
        kept: phone?.stop(),
        world: {colorScheme: scheme === 'dark' ? 'dark' : 'light', timeZone},
      },
      {width, height, fontScale: Number(letters)},
    )
    return context.html(page)
  })
  app.get('/screen', context => context.html(phone?.render() ?? ''))
  app.get('/picture', async context => {
    const {uri = '', headers = '{}'} = context.req.query()
    const {bytes, type} = await readPicture(uri.replace(CLINIC, address), JSON.parse(headers))
    return context.body(bytes, 200, {'content-type': type ?? '', 'cache-control': 'max-age=600'})
  })
  app.get('/fonts.css', context =>
    context.body(
      fontFiles
        .map(({family}) => `@font-face{font-family:${family};src:url(fonts/${family})}`)
        .join(''),
      200,
      {'content-type': 'text/css'},
    ),
  )
  app.get('/fonts/:family', context => {
    const font = fontFiles.find(({family}) => family === context.req.param('family'))
    return font ? context.body(fs.readFileSync(font.file)) : context.notFound()
  })
  app.post('/:act', async context => {
    const act = phone?.hands[context.req.param('act') as 'down']
    act?.(await context.req.json())
    return context.body(null, 204)
  })
  serve({fetch: app.fetch, port, hostname: process.env.HOST || '127.0.0.1'})

  console.log(`
The phone   http://localhost:${port}
            with larger letters, a small screen, the dark scheme: ?letters=1.3&screen=320x568&scheme=dark
            far from the clinic: ?zone=Asia/Vladivostok
The desk    ${address}/desk
`)
}

void show()
