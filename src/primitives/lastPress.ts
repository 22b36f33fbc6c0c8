import type {GestureResponderEvent} from 'react-native'

let place = {x: 0, y: 0}

/** Where the app was pressed last, in its window. */
export const getLastPress = () => place

/** For the root of each window. It takes no press. */
export const pressNotes = {
  onStartShouldSetResponderCapture: ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) => {
    place = {x: pageX, y: pageY}
    return false
  },
}
