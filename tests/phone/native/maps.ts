/** Both kinds of map. */
import {playModule} from './modules'
import {findViews, fire, onCommand, whenRendered} from './tree'

whenRendered(/^YamapView$/, view => fire(view, 'topMapLoaded', {renderObjectCount: 1}))
whenRendered(/^RNMapsMapView$/, view => {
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

/** A finger on a clinic's marker. It reaches the map as well, unless the marker keeps it. */
export function pressMarker(title: string) {
  const marker = findViews(/^MarkerView$/).find(({props}) => props.accessibilityLabel === title)
  if (!marker) throw new Error(`The map shows no ${title}`)
  fire(marker, 'topPress')
  if (!marker.props.handled) fire(findViews(/^YamapView$/)[0], 'topMapPress', marker.props.point)
}
