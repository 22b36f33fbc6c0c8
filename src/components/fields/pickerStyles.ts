import {createStylesHook, fonts, rem} from '@/theme'

/** The styles of a field with a choice, and of the sheet that lists the choices. */
export const usePickerStyles = createStylesHook((colors, colorsLightTheme) => ({
  textValueContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    paddingTop: rem(5),
    paddingBottom: rem(15),
  },
  textValue: {flexShrink: 1, marginRight: rem(18)},
  textBesideReset: {marginRight: rem(38)},
  arrowDownIconContainer: {alignItems: 'center', justifyContent: 'center'},
  icon: {fontSize: rem(16), color: colorsLightTheme.lightGrey},
  resetIconContainer: {
    position: 'absolute',
    top: rem(20),
    right: 0,
    height: rem(30),
    justifyContent: 'center',
  },
  resetTouchable: {padding: rem(10)},
  resetIconBackground: {
    width: rem(18),
    height: rem(18),
    borderRadius: rem(9),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorsLightTheme.lightGrey,
  },
  resetIcon: {fontSize: rem(9), color: colorsLightTheme.white},
  pickerModalTitle: {
    marginBottom: rem(26),
    fontSize: rem(24),
    lineHeight: rem(28),
    fontFamily: fonts.bold,
    color: colors.black,
  },
  pickerModalItem: {
    paddingTop: rem(10),
    paddingBottom: rem(12),
    borderBottomWidth: rem(1),
    borderBottomColor: colors.lightGrey,
  },
  pickerModalItemLastItem: {borderBottomWidth: 0},
  pickerModalItemText: {color: colors.black},
  pickerModalItemTextSelected: {color: colors.basedBlue},
}))
