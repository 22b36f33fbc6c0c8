/*
 * Styles for the sheet's backdrop, frame, handle and page controls. The frame is pinned to three
 * edges without a height, which has to come from whoever uses it.
 */
import {StyleSheet} from 'react-native'
import {createStylesHook, rem} from '@/theme'

/**
 * The frame clips its overflow, which keeps the corners round and hides pages that slide out
 * sideways. Only the handle reads the second palette.
 */
export const useModalSheetStyles = createStylesHook((colors, colorsLightTheme) => ({
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  contentContainer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    // In the dark the page behind has nearly the same colour.
    borderTopWidth: 1,
    borderColor: colors.extraLightGrey,
    backgroundColor: colors.white,
  },
  moverContainer: {alignItems: 'center', paddingVertical: rem(15)},
  mover: {
    width: rem(50),
    height: rem(6),
    borderRadius: rem(4),
    backgroundColor: colorsLightTheme.lightGrey,
  },
  backArrowContainer: {
    flexDirection: 'row',
    paddingHorizontal: rem(16),
    paddingBottom: rem(10),
  },
  doneButton: {marginHorizontal: rem(72), marginTop: rem(36)},
}))
