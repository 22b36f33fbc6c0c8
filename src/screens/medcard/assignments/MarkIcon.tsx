import {useTranslation} from '@/i18n'
import {TavIcon, useTheme} from '@/theme'
import {MARK_COLORS, MARK_ICONS, MARKS} from './marks'

interface MarkIconProps {
  /** of the intake */
  state?: string
  size: number
  /** in place of the mark's own */
  color?: string
}

/** What became of an intake; nothing while it is still to be taken. */
export function MarkIcon({state, size, color}: MarkIconProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const mark = MARKS.find(mark => mark === state)
  if (!mark) return null
  return (
    <TavIcon
      name={MARK_ICONS[mark]}
      accessibilityLabel={t(`Assignments.marks.${mark}`)}
      size={size}
      color={color ?? colors[MARK_COLORS[mark]]}
    />
  )
}
