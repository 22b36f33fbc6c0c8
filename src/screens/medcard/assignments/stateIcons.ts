import {ASSIGNMENTS_INTAKE_STATES as STATES} from '@/config/constants'
import type {IconName} from '@/theme'

/** What became of an intake. Without an icon it is still to be taken. */
export const STATE_ICONS: Record<string, IconName | undefined> = {
  [STATES.DONE]: 'check-circle',
  [STATES.POSTPONED]: 'clock-circle',
  [STATES.SKIPPED]: 'close-circle',
}

export const STATE_COLORS = {
  [STATES.DONE]: 'basedBlue',
  [STATES.POSTPONED]: 'electricGreen',
  [STATES.SKIPPED]: 'redBrick',
} as const
