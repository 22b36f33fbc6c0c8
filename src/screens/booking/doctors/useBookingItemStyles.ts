import type {TextStyle} from 'react-native'
import {borderRadius, brandStyles, createStylesHook, rem, withOpacity} from '@/theme'

/** Between the edge of a row's card and its content. */
export const CARD_PADDING = rem(16)
const SLOT_HEIGHT = rem(36)
const SLOT_WIDTH = rem(64)
const SLOT_GAP = rem(8)
/** The least distance from one time's left edge to the next. */
export const SLOT_STEP = SLOT_WIDTH + SLOT_GAP

/** Aligns the times and prices of one card with those of the next. */
const equalDigits: TextStyle = {fontVariant: ['tabular-nums']}

/** The doctor row, its parts and the placeholder that has its shape. */
export const useBookingItemStyles = createStylesHook((colors, colorsLightTheme) => ({
  doctor: {flexDirection: 'row', alignItems: 'center', gap: rem(12)},
  photo: {width: rem(55), height: rem(55), borderRadius: rem(55) / 2},
  person: {flex: 1},
  names: {flex: 1, gap: rem(2)},
  heart: {fontSize: rem(22), color: colorsLightTheme.lightGrey},
  favoriteHeart: {fontSize: rem(22), color: colors.redBrick},

  visitKinds: {marginTop: rem(16)},
  nameRow: {flexWrap: 'wrap', columnGap: rem(12), rowGap: rem(4)},
  name: {flex: 1},
  divider: {height: 1, marginVertical: rem(12), backgroundColor: colors.extraLightGrey},

  // Space for a long title, so that the card keeps its height when the clinic comes.
  place: {gap: rem(4), minHeight: rem(64), marginBottom: rem(12)},
  price: equalDigits,
  address: {flexDirection: 'row', alignItems: 'center', gap: rem(6)},
  // To the edge of the card, so that the next times come from there.
  slots: {height: SLOT_HEIGHT, marginHorizontal: -CARD_PADDING},
  slotsContent: {gap: SLOT_GAP, paddingHorizontal: CARD_PADDING},
  // As high as the times, so that the rows below stay where they are.
  loadingSlots: {height: SLOT_HEIGHT},

  slot: {
    minWidth: SLOT_WIDTH,
    height: SLOT_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: rem(14),
    borderRadius: borderRadius.round,
    backgroundColor: withOpacity(colors.basedBlue, 10),
    ...brandStyles.timeSlot,
  },
  slotText: {color: colors.black, ...equalDigits},
  chosenSlot: {backgroundColor: colors.basedBlue},
  chosenText: {color: colors.staticWhite},
  choiceText: {color: colors.basedBlue},

  // As high as a kind of visit with its heading and two lines of text.
  placeholderKind: {gap: rem(10), height: rem(58), paddingTop: rem(4)},
  placeholderSlots: {flexDirection: 'row', gap: SLOT_GAP, overflow: 'hidden'},

  notice: {flexDirection: 'row', gap: rem(10)},
  noticeIcon: {fontSize: rem(20), color: colors.alert},
  noticeText: {flex: 1},
  noticeButton: {alignSelf: 'flex-start', marginTop: rem(12), marginLeft: rem(30)},
}))
