import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {createFolder, deleteFile, downloadTo} from '@/platform/files'
import {newId} from '@/platform/ids'
import {PdfView} from '@/platform/pdfView'
import {openedFolder} from '../../device/folders'
import {useChatStoreApi} from '../../store/ChatStoreContext'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {chatRem} from '../../theme/chatStyles'
import {ChatText} from '../parts/ChatText'
import {Loading} from '../parts/Loading'

/** A document of the chat server. It is fetched for as long as it is looked at. */
export function PdfViewer({address}: {address: string}) {
  const {t} = useChatTranslation()
  const {file, hasFailed, fail} = useDocument(address)

  if (hasFailed) {
    return (
      <ChatText role="alert" style={styles.error}>
        {t('pdfLoadError')}
      </ChatText>
    )
  }
  return (
    <View style={styles.page}>
      {file ? (
        <PdfView address={file} pageGap={chatRem(16)} onError={fail} style={styles.page} />
      ) : (
        <Loading color="#fff" />
      )}
    </View>
  )
}

function useDocument(address: string) {
  const store = useChatStoreApi()
  const [file, setFile] = useState<string>()
  const [hasFailed, setHasFailed] = useState(false)

  useEffect(() => {
    const target = `${openedFolder}${newId()}.pdf`
    const abort = new AbortController()
    const load = async () => {
      const {baseURLApi, token} = store.getState()
      // The token opens the patient's chats: nobody else's server may see it.
      const isOwn = !!baseURLApi && address.startsWith(`${baseURLApi}/`)
      createFolder(openedFolder)
      const headers = isOwn ? {Authorization: `Bearer ${token}`} : undefined
      await downloadTo(encodeURI(address), target, {headers, signal: abort.signal})
      if (!abort.signal.aborted) setFile(target)
    }
    load().catch(() => {
      if (!abort.signal.aborted) setHasFailed(true)
    })
    return () => {
      abort.abort()
      deleteFile(target).catch(() => {})
    }
  }, [address, store])

  return {file, hasFailed, fail: () => setHasFailed(true)}
}

const styles = StyleSheet.create({
  page: {flex: 1, width: '100%'},
  error: {color: '#fff'},
})
