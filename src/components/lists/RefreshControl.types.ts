import type {RefreshControlProps as ToolkitProps} from 'react-native'

export type RefreshControlProps = Omit<ToolkitProps, 'colors' | 'tintColor'>
