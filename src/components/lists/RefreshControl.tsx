import {RefreshControl as NativeRefreshControl} from 'react-native'
import {useTintColor} from '../signs/useTintColor'
import type {RefreshControlProps} from './RefreshControl.types'

/** Pull to refresh, for the `refreshControl` of lists and scroll views. */
export function RefreshControl(refreshProps: RefreshControlProps) {
  const color = useTintColor()
  return <NativeRefreshControl {...refreshProps} colors={[color]} tintColor={color} />
}
