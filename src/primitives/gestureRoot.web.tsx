/** The whole page, in a browser. The gesture system is loaded with the first thing that is dragged. */
export {View as GestureRoot} from 'react-native'
