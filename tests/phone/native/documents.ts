/** Documents that the app draws itself. */
import type {View} from '../screen/tree'
import {hasFile} from './files'
import {fire, viewOf, whenDrawn} from './tree'

function show(view: View) {
  const tell = (message: string) => fire(viewOf(view.tag), 'topChange', {message})
  if (!hasFile(`file://${view.props.path}`)) {
    tell(`error|${view.props.path} (No such file or directory)`)
    return
  }
  tell('loadComplete|3|390|550|[]')
  tell('pageChanged|1|3')
}
whenDrawn(/^RNPDFPdfView$/, show, ({props}) => props.path)
