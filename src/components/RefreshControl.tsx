import {RefreshControl as ToolkitRefreshControl} from 'react-native'
import type {RefreshControlProps} from './RefreshControl.types'
import {useTintColor} from './useTintColor'

/** Pull to refresh, for the `refreshControl` of lists and scroll views. */
export function RefreshControl(refreshProps: RefreshControlProps) {
  const color = useTintColor()
  return <ToolkitRefreshControl {...refreshProps} colors={[color]} tintColor={color} />
}
