import {RefreshControl as ToolkitRefreshControl} from 'react-native'
import {useTintColor} from '../signs/useTintColor'
import type {RefreshControlProps} from './RefreshControl.types'

/** Pull to refresh, for the `refreshControl` of lists and scroll views. */
export function RefreshControl(refreshProps: RefreshControlProps) {
  const color = useTintColor()
  return <ToolkitRefreshControl {...refreshProps} colors={[color]} tintColor={color} />
}
