import {getDocumentAsync} from 'expo-document-picker'

/** A picture or a PDF that the user chooses; nothing when they change their mind. */
export async function pickDocument() {
  const {assets} = await getDocumentAsync({
    type: ['image/*', 'application/pdf'],
    // The app would stand still until the copy has come from a cloud.
    copyToCacheDirectory: false,
  })
  const [asset] = assets ?? []
  return asset && {uri: asset.uri, name: asset.name, type: asset.mimeType}
}
