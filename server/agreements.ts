import {Hono} from 'hono'
import {agreements, agreementTexts} from './data/agreements'
import {htmlPage} from './pages'
import type {Routes} from './routes'

export function addAgreementRoutes(routes: Routes) {
  routes.open('get', '/agreementTypes', ({caller}) =>
    agreements.map(({hasPage, ...agreement}) =>
      hasPage
        ? {...agreement, url: `${caller.origin}/agreement/${agreement.agreementType}`}
        : agreement,
    ),
  )
  routes.open('get', '/agreementText', ({query}) => ({
    text: agreementTexts[query.agreementType] ?? '',
  }))
}

export const createAgreementPages = () =>
  new Hono().get('/:type', c => {
    const [title = '', ...paragraphs] = (agreementTexts[Number(c.req.param('type'))] ?? '').split(
      '\n\n',
    )
    return c.html(htmlPage(title, `<p>${paragraphs.join('\n\n')}</p>`))
  })
