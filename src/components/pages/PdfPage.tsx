import {useEffect, useState} from 'react'
import {cacheFolder, deleteFile} from '@/platform/files'
import {newId} from '@/platform/ids'
import {PdfView} from '@/primitives/pdfView'
import {useCommonStyles} from '@/theme'
import {downloadFile} from '@/utils/files'
import {DataLoadingError} from '../lists/DataLoadingError'
import {Loader} from '../signs/Loader'

/** A PDF of the web that fills its place. It is kept for as long as it is looked at. */
export function PdfPage({address}: {address: string}) {
  const {fill} = useCommonStyles()
  const [attempt, setAttempt] = useState(1)
  const [state, setState] = useState<{file?: string; hasFailed?: boolean}>({})
  const fail = () => setState({hasFailed: true})

  useEffect(() => {
    const target = `${cacheFolder}${newId()}.pdf`
    const download = new AbortController()
    downloadFile(address, target, undefined, download.signal).then(file => {
      if (!download.signal.aborted) setState(file ? {file: file.uri} : {hasFailed: true})
    })
    return () => {
      download.abort()
      setState({})
      deleteFile(target).catch(() => {})
    }
  }, [address, attempt])

  if (state.hasFailed) return <DataLoadingError onRetry={() => setAttempt(attempt + 1)} />
  if (!state.file) return <Loader fill />
  return <PdfView address={state.file} loading={<Loader fill />} onError={fail} style={fill} />
}
