import {FlashList, type ListRenderItem} from '@shopify/flash-list'
import type {PDFDocumentLoadingTask, PDFDocumentProxy, PDFWorker} from 'pdfjs-dist'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {type LayoutChangeEvent, StyleSheet, View, type ViewStyle} from 'react-native'
import {readFile} from '@/platform/files'
import type {PdfViewProps} from './pdfView.types'

/** How wide a page is for its height. */
type Proportion = number

interface OpenDocument {
  document: PDFDocumentProxy
  /** Used for the other pages until they are rendered. */
  firstPage: Proportion
}

/** The pages of a document one below the other. Its code loads with the first one. */
export function PdfView({address, onError, onAtTop, loading, pageGap = 0, style}: PdfViewProps) {
  const [isAtTop, setIsAtTop] = useState(true)
  const [width, setWidth] = useState(0)
  const opened = useDocument(address, onError)
  const pages = Array.from({length: opened?.document.numPages ?? 0}, (_, index) => index + 1)

  const renderPage: ListRenderItem<number> = ({item}) =>
    opened ? (
      // The list reuses its rows, and a row would show its former page until the next is rendered.
      <Page key={item} {...opened} number={item} width={width} gap={pageGap} />
    ) : null

  const follow = (isNowAtTop: boolean) => {
    if (isNowAtTop === isAtTop) return
    setIsAtTop(isNowAtTop)
    onAtTop?.(isNowAtTop)
  }

  return (
    <View
      style={style}
      onLayout={({nativeEvent}: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)}
    >
      {opened && width > 0 ? (
        <FlashList
          data={pages}
          renderItem={renderPage}
          keyExtractor={String}
          extraData={width}
          onScroll={({nativeEvent}) => follow(nativeEvent.contentOffset.y <= 0)}
          overrideProps={onAtTop && isAtTop ? {style: styles.pullable} : undefined}
        />
      ) : (
        loading
      )}
    </View>
  )
}

/** The script lies beside the app, since it is no part of the bundle. */
const WORKER_SCRIPT = '/pdf.worker.min.mjs'

/** One worker for all documents, so that later ones open without a connection, too. */
let sharedWorker: PDFWorker | undefined

/** The library tries only once to get the script. After a lost connection no document would open any more. */
async function loadWorkerScript() {
  const answer = await fetch(WORKER_SCRIPT)
  if (!answer.ok) throw new Error(`The worker's script: ${answer.status}`)
  return URL.createObjectURL(new Blob([await answer.text()], {type: 'text/javascript'}))
}

async function openDocument(address: string): Promise<PDFDocumentLoadingTask> {
  const {getDocument, GlobalWorkerOptions, PDFWorker} = await import('pdfjs-dist')
  if (!sharedWorker) {
    GlobalWorkerOptions.workerSrc = await loadWorkerScript()
    sharedWorker ??= new PDFWorker()
  }
  return getDocument({data: await readFile(address), worker: sharedWorker})
}

function useDocument(address: string, onError: () => void) {
  const [opened, setOpened] = useState<OpenDocument>()
  const fail = useEffectEvent(onError)

  useEffect(() => {
    let isWanted = true
    const opening = openDocument(address)
    const show = async () => {
      const document = await (await opening).promise
      const {width, height} = (await document.getPage(1)).getViewport({scale: 1})
      if (isWanted) setOpened({document, firstPage: width / height})
    }
    show().catch(() => isWanted && fail())
    return () => {
      isWanted = false
      setOpened(undefined)
      opening.then(task => task.destroy()).catch(() => {})
    }
  }, [address])

  return opened
}

interface PageProps extends OpenDocument {
  number: number
  width: number
  gap: number
}

function Page({document, firstPage, number, width, gap}: PageProps) {
  const canvas = useRef<HTMLCanvasElement>(null)
  const [proportion, setProportion] = useState(firstPage)

  useEffect(() => {
    let isWanted = true
    let stop = () => {}
    const render = async () => {
      const page = await document.getPage(number)
      if (!isWanted || !canvas.current) return
      const {width: ownWidth, height} = page.getViewport({scale: 1})
      const viewport = page.getViewport({scale: (width * window.devicePixelRatio) / ownWidth})
      Object.assign(canvas.current, {width: viewport.width, height: viewport.height})
      setProportion(ownWidth / height)
      const rendering = page.render({canvas: canvas.current, viewport})
      stop = () => rendering.cancel()
      await rendering.promise
    }
    // A page that has scrolled away is given up, which counts as a failure.
    render().catch(() => {})
    return () => {
      isWanted = false
      stop()
    }
  }, [document, number, width])

  return (
    <View style={{paddingBottom: gap}}>
      <canvas
        ref={canvas}
        role="img"
        aria-label={`${number} / ${document.numPages}`}
        style={{width, height: width / proportion, backgroundColor: 'white'}}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  /** The browser only scrolls down here. A pull at the top is left to `RefreshControl`. */
  pullable: {touchAction: 'pan-down pinch-zoom'} as ViewStyle,
})
