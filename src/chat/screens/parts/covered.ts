import type {ViewProps} from 'react-native'
import {COVERED} from '@/primitives/covered'

/** For what lies behind something else: neither finger, screen reader nor keyboard reach it. */
export const covered = (isCovered: boolean): ViewProps =>
  isCovered ? {...COVERED, pointerEvents: 'none'} : {pointerEvents: 'auto'}
