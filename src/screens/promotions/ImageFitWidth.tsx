import {useState} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {Image} from '@/components'

interface ImageFitWidthProps {
  uri?: string
  style?: StyleProp<ViewStyle>
}

/** A picture as wide as its place, and as high as that makes it. */
export function ImageFitWidth({uri, style}: ImageFitWidthProps) {
  const [aspectRatio, setAspectRatio] = useState<number>()
  if (!uri) return null

  return (
    <View style={[{width: '100%', aspectRatio, overflow: 'hidden'}, style]}>
      <Image
        source={{uri}}
        contentFit="contain"
        onLoad={({source: {width, height}}) => setAspectRatio(width / height)}
        style={{width: '100%', height: '100%'}}
      />
    </View>
  )
}
