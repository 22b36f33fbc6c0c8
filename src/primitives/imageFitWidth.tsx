import {useState} from 'react'
import {Image} from './image'

/** A picture without a height is never loaded, so it has this form until its own is known. */
const FIRST_RATIO = 16 / 9

/** A picture as wide as its place, and as high as that makes it. */
export function ImageFitWidth({uri}: {uri?: string}) {
  const [aspectRatio, setAspectRatio] = useState(FIRST_RATIO)
  if (!uri) return null

  return (
    <Image
      source={{uri}}
      contentFit="contain"
      onLoad={({source: {width, height}}) => setAspectRatio(width / height)}
      style={{width: '100%', aspectRatio}}
    />
  )
}
