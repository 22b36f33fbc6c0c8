/** Documents: those that the app shows itself, and the system's dialog that saves one elsewhere. */
import type {View} from '../screen/tree'
import {hasFile} from './files'
import {host} from './host'
import {inAnotherApp} from './life'
import {playModule} from './modules'
import {fire, viewOf, whenRendered} from './tree'
import {needSpace, refusal, world} from './world'

function show(view: View) {
  const tell = (message: string) => fire(viewOf(view.tag), 'topChange', {message})
  if (!hasFile(`file://${view.props.path}`)) {
    tell(`error|${view.props.path} (No such file or directory)`)
    return
  }
  host.note('document', view.props.path)
  tell('loadComplete|3|390|550|[]')
  tell('pageChanged|1|3')
}
whenRendered(/^RNPDFPdfView$/, show, ({props}) => props.path)

// The reader of PDFs has a cache of its own, which files of this phone don't need.
playModule('ReactNativeBlobUtil', {
  getConstants: () => ({CacheDir: '/data/cache', DocumentDir: '/data/files'}),
  unlink: (_path: string, tell: (error: null, isDone: boolean) => void) => tell(null, true),
})

type Saved = {sourceUris: string[]; fileName: string}
let saved: Saved | undefined

playModule('RNDocumentPicker', {
  saveDocument: (document: Saved) =>
    inAnotherApp(async () => {
      if (world.picker === 'cancels') {
        throw refusal('OPERATION_CANCELED', 'user canceled the picker')
      }
      saved = document
      return {uri: `content://documents/${encodeURIComponent(document.fileName)}`}
    }),
  async writeDocuments({uri}: {uri: string}) {
    const [source = ''] = saved?.sourceUris ?? []
    if (!hasFile(source)) throw refusal('ENOENT', `No such file: ${source}`)
    needSpace()
    host.note('saved', saved?.fileName)
    return [{uri, name: saved?.fileName ?? null, error: null}]
  },
})
