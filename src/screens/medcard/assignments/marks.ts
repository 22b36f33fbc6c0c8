import type {ColorPalette} from '@/config/colors'
import {ASSIGNMENTS_INTAKE_STATES as STATES} from '@/config/constants'
import type {IconName} from '@/theme'

/** What can become of an intake, in the order of the form's buttons. */
export const MARKS = [STATES.DONE, STATES.POSTPONED, STATES.SKIPPED] as const
export type Mark = (typeof MARKS)[number]

export const MARK_ICONS: Record<Mark, IconName> = {
  [STATES.DONE]: 'check-circle',
  [STATES.POSTPONED]: 'clock-circle',
  [STATES.SKIPPED]: 'close-circle',
}

export const MARK_COLORS: Record<Mark, keyof ColorPalette> = {
  [STATES.DONE]: 'basedBlue',
  [STATES.POSTPONED]: 'electricGreen',
  [STATES.SKIPPED]: 'redBrick',
}
