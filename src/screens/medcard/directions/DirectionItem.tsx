/*
 * Shows one direction as a card that opens its details, with a shortcut to booking while that is
 * possible. Everything shown follows from the state of useDirectionNewVisit: the end date, a mark
 * for a booked direction, or a notice why booking is impossible. The booking button is a sibling
 * laid over the card's lower right corner, so the row beneath must keep room for it by the
 * button's measured width.
 */
import {View} from 'react-native'
import {formatDisplayDate} from '@/api'
import type {Direction} from '@/api/schema'
import {FlatButton, TouchableOpacity} from '@/components'
import {useLayout} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, borderRadius, createStylesHook, fonts, rem, TavIcon} from '@/theme'
import {parseDate} from '@/utils/parseDate'
import {useDirectionNewVisit} from './useDirectionNewVisit'

/** A referral: until when it holds, and the way to the visit or to booking it. */
export function DirectionItem({direction}: {direction: Direction}) {
  const {t, locale} = useTranslation()
  const styles = useStyles()
  const navigation = useNavigation()
  const {layout: buttonLayout, onLayout} = useLayout()
  // isAvailableForNewVisit already implies at least one option and an end date that hasn't passed.
  // So the button never appears together with a notice, and the date row is then the last in the
  // card, just where the button lies.
  const {optionsCount, visitId, isAvailableForNewVisit, isOverdue, startBooking} =
    useDirectionNewVisit({direction})

  const endDate = parseDate(direction.endDate)?.locale(locale)
  // Excludes the booking button by definition, so the mark and the button never compete for the
  // right end of the row.
  const isBooked = !isAvailableForNewVisit && visitId !== undefined
  // Being overdue outranks having no options, and is shown for a booked direction too. The lack of
  // options matters only while there is no visit. In other cases the value is false and no notice
  // is drawn.
  const notice = isOverdue
    ? t('DirectionInfo.overdue')
    : optionsCount === 0 && visitId === undefined && t('DirectionInfo.no_available_planning')

  // The row is drawn even without an end date if there is a mark or a button. Its empty text then
  // stays as the left item, which keeps the mark at the right.
  return (
    <View style={styles.card}>
      <TouchableOpacity
        onPress={() => navigation.navigate('DirectionInfo', {id: direction.id})}
        style={styles.content}
      >
        <AppText type="h4">{direction.visitKindName}</AppText>
        {(endDate || isBooked || isAvailableForNewVisit) && (
          <View
            style={[
              styles.row,
              // The button's last width is still known when the button has gone after the booking.
              isAvailableForNewVisit && {paddingRight: buttonLayout.width + rem(8)},
            ]}
          >
            <AppText type="bodySecondary" style={[styles.until, isBooked && styles.whole]}>
              {endDate ? `${t('DateTime.until')} ${formatDisplayDate(endDate)}` : ''}
            </AppText>
            {isBooked && (
              <View style={styles.answered}>
                <AppText type="caption" align="right" style={styles.answeredText}>
                  {t('DirectionInfo.answered')}
                </AppText>
                <TavIcon name="clock" style={styles.clock} />
              </View>
            )}
          </View>
        )}
        {notice && (
          <View style={styles.notice}>
            <AppText type="caption" style={styles.noticeText}>
              {notice}
            </AppText>
          </View>
        )}
      </TouchableOpacity>
      {isAvailableForNewVisit && (
        // Not inside the button that opens the direction: a screen reader finds no button within another.
        <View onLayout={onLayout} style={styles.button}>
          <FlatButton isSmall textStyle={styles.buttonText} onPress={startBooking}>
            {t('makeAppointment')}
          </FlatButton>
        </View>
      )}
    </View>
  )
}

/**
 * Shared by the content's padding and the button's offsets, so that the button lines up with the
 * inner edge of the card.
 */
const PADDING = rem(12)
const ROW_HEIGHT = rem(25)

/**
 * The palette is compared by identity to tell the light theme from others, since the card takes a
 * different background colour in each case.
 */
const useStyles = createStylesHook((colors, colorsLightTheme) => ({
  card: {
    overflow: 'hidden',
    borderRadius: borderRadius.card,
    backgroundColor: colors === colorsLightTheme ? colors.extraLightBlue : colors.extraLightGrey,
  },
  content: {gap: rem(8), padding: PADDING},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(12),
    minHeight: ROW_HEIGHT,
  },
  until: {flexShrink: 1, color: colors.black},
  // The longer text beside it shrinks instead.
  whole: {flexShrink: 0},
  answered: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: rem(4)},
  answeredText: {flexShrink: 1},
  clock: {fontSize: rem(14), color: colors.basedBlue},
  button: {position: 'absolute', right: PADDING, bottom: PADDING},
  buttonText: {fontFamily: fonts.demiBold},
  notice: {
    paddingHorizontal: rem(8),
    paddingVertical: rem(4),
    borderRadius: borderRadius.small,
    backgroundColor: colors.redLight,
  },
  noticeText: {color: colors.redBrick},
}))
