/*
 * Adds the routes that tell an app about branches and brands: callers get only the branches their
 * app code opens, and an unknown brand gets a 404.
 */
import {brands, filialsOf} from './data/clinics'
import {Refusal, type Routes} from './routes'

export function addClinicRoutes(routes: Routes) {
  routes.open('get', '/clinic/filials', ({query, caller}) =>
    filialsOf(caller.appCode).filter(({id}) => !query.clinicId || id === query.clinicId),
  )
  routes.open('get', '/clinic/brandInfo', ({query}) => {
    const brand = brands.find(({id}) => id === query.brandId)
    if (!brand) throw new Refusal(404, 'notFound')
    return {name: brand.name}
  })
  routes.open('get', '/mapAllowCheck', () => true)
}
