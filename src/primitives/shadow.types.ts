import type {ViewStyle} from 'react-native'

/** The shadow of something that is raised this far. 0 takes a shadow away. */
export type GetShadow = (elevation: number, color?: string) => ViewStyle
