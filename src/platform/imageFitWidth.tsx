import {useState} from 'react'
import {Image} from './image'

/** A picture as wide as its place, and as high as that makes it. */
export function ImageFitWidth({uri}: {uri?: string}) {
  const [aspectRatio, setAspectRatio] = useState<number>()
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
