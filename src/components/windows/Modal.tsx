import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native'
import type {ModalWindowProps} from '@/primitives/modalWindow.types'
import {getShadow} from '@/primitives/shadow'
import {rem, useCommonStyles, useTheme} from '@/theme'
import {CloseButton} from '../buttons/CloseButton'
import {ModalWindow} from './ModalWindow'
import {PressBeside} from './PressBeside'

/** The least distance between the card and each edge of the window. */
const WRAPPER_MARGIN = rem(45)

export interface ModalProps
  extends Pick<ModalWindowProps, 'isVisible' | 'accessibilityLabel' | 'children'> {
  onClose: () => void
  /** Dims the screen behind the card. */
  withBackdrop?: boolean
  /** Closes by a press beside the card. */
  canCloseBackdrop?: boolean
  withCloseButton?: boolean
  backdropStyle?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
}

/** A card in the middle of the dimmed screen. A window that was never opened renders none. */
export function Modal({onClose, isVisible, accessibilityLabel, ...card}: ModalProps) {
  return (
    <ModalWindow isVisible={isVisible} accessibilityLabel={accessibilityLabel} onBack={onClose}>
      <Card {...card} onClose={onClose} />
    </ModalWindow>
  )
}

function Card({
  onClose,
  withBackdrop = true,
  canCloseBackdrop = true,
  withCloseButton = false,
  backdropStyle,
  contentStyle,
  children,
}: Omit<ModalProps, 'isVisible'>) {
  const {colors} = useTheme()
  const {contentBackground} = useCommonStyles()
  const {width, height} = useWindowDimensions()
  const largest = {maxWidth: width - 2 * WRAPPER_MARGIN, maxHeight: height - 2 * WRAPPER_MARGIN}

  return (
    <View style={styles.window}>
      {withBackdrop && (
        <PressBeside
          disabled={!canCloseBackdrop}
          onPress={onClose}
          style={[styles.backdrop, backdropStyle]}
        />
      )}
      <View
        style={[
          contentBackground,
          styles.card,
          // The border is for the dark scheme, where the page behind has nearly the same colour.
          {borderColor: colors.extraLightGrey},
          getShadow(2),
          largest,
          contentStyle,
        ]}
      >
        {withCloseButton && (
          <CloseButton size={rem(13)} onPress={onClose} style={styles.closeButton} />
        )}
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  backdrop: {backgroundColor: 'rgba(0, 0, 0, 0.3)'},
  card: {borderWidth: 1, borderRadius: rem(16), overflow: 'hidden'},
  closeButton: {position: 'absolute', zIndex: 1, top: rem(12), right: rem(12)},
})
