/** Both kinds of map. */
import {playModule} from './modules'
import {fire, onCommand, whenDrawn} from './tree'

whenDrawn(/^YamapView$/, view => fire(view, 'topMapLoaded', {renderObjectCount: 1}))
whenDrawn(/^RNMapsMapView$/, view => {
  fire(view, 'topMapReady')
  fire(view, 'topMapLoaded')
})
playModule('RTNYamapModule', {
  init: async () => {},
  getLocale: async () => 'ru_RU',
  setLocale: async () => {},
  resetLocale: async () => {},
})
for (const command of ['fitAllMarkers', 'animateToRegion']) onCommand(command, () => {})
