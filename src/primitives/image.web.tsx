import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {AnimatedImage} from './animatedImage'
import type {ImageProps} from './image.types'

export type {ImageProps}

/** The browser keeps and fits pictures by itself. The phone's way would run twenty modules more at the start. */
export const Image = (props: ImageProps) => {
  if (props.isAnimated) return <AnimatedImage {...props} />

  const {source, accessibilityLabel = '', contentFit = 'cover', recyclingKey, transition} = props
  const {onLoad, onError, style} = props
  // The browser's build has no numbers for the app's own pictures.
  const uri = typeof source === 'object' ? source.uri : (source as string | undefined)
  return (
    <View style={[styles.frame, style as StyleProp<ViewStyle>]}>
      <img
        key={recyclingKey}
        alt={accessibilityLabel}
        src={uri}
        loading="lazy"
        draggable={false}
        onLoad={({currentTarget: image}) => {
          if (transition) image.animate({opacity: [0, 1]}, {duration: transition, fill: 'forwards'})
          onLoad?.({source: {width: image.naturalWidth, height: image.naturalHeight}})
        }}
        onError={onError}
        style={{
          position: 'absolute',
          width: '100%',
          height: '100%',
          objectFit: contentFit,
          opacity: transition ? 0 : 1,
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({frame: {overflow: 'hidden'}})
