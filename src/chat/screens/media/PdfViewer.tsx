/*
 * Downloads a PDF into a local file and shows it, with a spinner until the file is there and an
 * error text in its place on failure. useDocument runs one download per address and hands back the
 * path, the error and setError, so that a file that can't be drawn ends in the same alert as one
 * that can't be fetched. A refused token is renewed and the request repeated once. Unmounting or a
 * new address aborts the transfer and deletes the file.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {createFolder, deleteFile, downloadTo} from '@/platform/files'
import {newId} from '@/platform/ids'
import {PdfView} from '@/primitives/pdfView'
import {getNewToken} from '../../connection/chatReads'
import {openedFolder} from '../../device/folders'
import {useChatStoreApi} from '../../store/ChatStoreContext'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {chatRem} from '../../theme/chatStyles'
import {ChatText} from '../parts/ChatText'
import {Loading} from '../parts/Loading'

interface PdfViewerProps {
  address: string
  /** Tells whether the first page shows, in its usual size. */
  onAtTop: (isAtTop: boolean) => void
}

/** A document of the chat server. It is fetched for as long as it is looked at. */
export function PdfViewer({address, onAtTop}: PdfViewerProps) {
  const {t} = useChatTranslation()
  const {file, error, setError} = useDocument(address)

  if (error) {
    return (
      <ChatText role="alert" style={styles.error}>
        {error}
      </ChatText>
    )
  }
  return (
    <View style={styles.page}>
      {file ? (
        <PdfView
          address={file}
          pageGap={chatRem(16)}
          onAtTop={onAtTop}
          loading={<Loading color="#fff" />}
          onError={() => setError(t('pdfLoadError'))}
          style={styles.page}
        />
      ) : (
        <Loading color="#fff" />
      )}
    </View>
  )
}

function useDocument(address: string) {
  const store = useChatStoreApi()
  const [file, setFile] = useState<string>()
  const [error, setError] = useState('')

  useEffect(() => {
    // Each run has a target of its own, so the cleanup of an earlier address can't delete the file
    // of the next one.
    const target = `${openedFolder}${newId()}.pdf`
    const abort = new AbortController()
    const load = async () => {
      const {baseURLApi} = store.getState()
      // The token opens the patient's chats: only the chat server may get it.
      const isOwn = !!baseURLApi && address.startsWith(`${baseURLApi}/`)
      createFolder(openedFolder)
      const download = (token: string) => {
        const headers = isOwn ? {Authorization: `Bearer ${token}`} : undefined
        return downloadTo(encodeURI(address), target, {headers, signal: abort.signal})
      }
      const {token} = store.getState()
      // The refused token is handed to getNewToken, and the second attempt reads the store again,
      // because the variable above still holds the old one. A second refusal isn't caught here and
      // ends in the error text.
      await download(token).catch(async error => {
        if (!isOwn || !isRefusal(error) || !(await getNewToken(store, token))) throw error
        await download(store.getState().token)
      })
      // After the cleanup this path is being deleted, so it must no longer reach the state.
      if (!abort.signal.aborted) setFile(target)
    }
    // An aborted download may reject as well. That is no error to show.
    load().catch(() => {
      if (!abort.signal.aborted) setError('Download error')
    })
    return () => {
      abort.abort()
      deleteFile(target).catch(() => {})
    }
  }, [address, store])

  return {file, error, setError}
}

/** The status is all that the phone's error and the browser's have in common. */
const isRefusal = (error: unknown) => /\b401\b/.test(String(error))

const styles = StyleSheet.create({
  page: {flex: 1, width: '100%'},
  error: {color: '#fff'},
})
