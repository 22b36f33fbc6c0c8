import {getDocumentAsync} from 'expo-document-picker'

/** A picture or a PDF that the user chooses; nothing when they change their mind. */
export async function pickDocument() {
  const {assets} = await getDocumentAsync({type: ['image/*', 'application/pdf']})
  const [asset] = assets ?? []
  // The picker has made a copy in a folder of its own, under the name that the user knows.
  return asset && {uri: asset.uri, name: asset.name, type: asset.mimeType, isLocalCopy: true}
}
