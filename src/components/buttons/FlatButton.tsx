import {useTheme} from '@/theme'
import {GradientButton, type GradientButtonProps} from './GradientButton'

/** The main button on a solid colour, without gradient and shadow. */
export function FlatButton({
  style,
  isTransparent = false,
  useRectButton,
  ...buttonProps
}: GradientButtonProps) {
  const {colors} = useTheme()
  return (
    <GradientButton
      {...buttonProps}
      isGradient={false}
      withShadow={false}
      isTransparent={isTransparent}
      useRectButton={useRectButton || !isTransparent}
      style={[{backgroundColor: colors.basedBlue}, style]}
    />
  )
}
