import {Image} from 'expo-image'
import {cacheFolder, deleteFolder} from './files'

/** Where the phone's camera, its pickers and the shrinking of pictures leave their copies. */
const COPIES = ['Camera', 'ImagePicker', 'DocumentPicker', 'ImageManipulator']

/** Forgets every picture and document that was shown, taken or chosen. */
export const forgetPictures = () =>
  Promise.allSettled([
    Image.clearMemoryCache(),
    Image.clearDiskCache(),
    ...COPIES.map(folder => deleteFolder(`${cacheFolder}${folder}/`)),
  ])
