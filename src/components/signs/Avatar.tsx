import {useState} from 'react'
import {type ImageStyle, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {useMakeApiImageUri} from '@/api'
import {defaultBrandImagesColors} from '@/config/colors'
import {Image} from '@/primitives/image'
import {rem, useTheme} from '@/theme'
import {TouchableOpacity, type TouchableOpacityProps} from '../buttons/touchables'
import {makeDocNoPhotoWithCustomBg} from './docNoPhoto'

export interface AvatarProps extends Omit<TouchableOpacityProps, 'style'> {
  /** A picture that is at hand, such as one just picked. Wins over all others. */
  fileUrl?: string
  /** A picture on the server, by its path there. */
  url?: string | null
  fromApi?: boolean
  /** Patients' photos are not public. */
  isAuthTokenRequired?: boolean
  withAppCode?: boolean
  /** A new key fetches a photo anew that has changed on the server. */
  cacheKey?: string
  /** The current time as the key. */
  withCacheKey?: boolean
  /** A PNG in base64. */
  photo?: string | null
  style?: StyleProp<ViewStyle>
}

// `Image` draws this SVG once and caches it. With `Drawing` each row of a list would parse it.
const noPhoto = `data:image/svg+xml;base64,${btoa(makeDocNoPhotoWithCustomBg('transparent'))}`

/** A person's small round picture. */
export function Avatar({
  fileUrl,
  url,
  fromApi = true,
  isAuthTokenRequired = false,
  withAppCode = true,
  cacheKey,
  withCacheKey = false,
  photo,
  style,
  onPress,
  ...touchableProps
}: AvatarProps) {
  const {isDark, colors} = useTheme()
  const apiUri = useMakeApiImageUri(
    fromApi && typeof url === 'string' ? url : undefined,
    isAuthTokenRequired,
    withAppCode,
    cacheKey ?? withCacheKey,
  )
  const uri = fileUrl || apiUri || (photo ? `data:image/png;base64,${photo}` : undefined)
  const [failedUri, setFailedUri] = useState<string>()
  // Once another address was shown, the failed one gets a new try.
  if (failedUri && failedUri !== uri) setFailedUri(undefined)
  const hasPhoto = uri && uri !== failedUri

  const backgroundColor = isDark ? colors.lightBlue : defaultBrandImagesColors.iconBackground
  const circle = [styles.circle, {backgroundColor}, style]

  const picture = (
    <Image
      source={{uri: hasPhoto ? uri : noPhoto}}
      recyclingKey={uri}
      onError={() => setFailedUri(uri)}
      style={onPress ? styles.fill : (circle as StyleProp<ImageStyle>)}
    />
  )
  if (!onPress) return picture

  return (
    <TouchableOpacity {...touchableProps} onPress={onPress} style={circle}>
      {picture}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  circle: {width: rem(30), height: rem(30), borderRadius: rem(15), overflow: 'hidden'},
  fill: {width: '100%', height: '100%'},
})
