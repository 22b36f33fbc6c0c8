import type {ConfigType} from 'dayjs'
import type {ReactNode} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {useParsedDate} from '@/hooks/useParsedDate'
import {useTranslation} from '@/i18n'
import {AppText, type IconName, TavIcon, useLetterScale} from '@/theme'
import {capitalizeFirstLetter} from '@/utils/text'
import {TouchableOpacity} from '../buttons/touchables'
import {ContactRow, type ContactRowProps} from './ContactRow'
import {DATE_WIDTH, useEventItemStyles} from './eventItemStyles'

interface EventItemProps {
  /** Stands above the title. */
  recordTypeName?: string
  title?: string
  description?: string
  place?: string
  date?: ConfigType
  isCancelled?: boolean
  isOnline?: boolean
  /** For what goes on right now. */
  inverted?: boolean
  onPress?: () => void
  /** In place of the clock time. */
  time?: ReactNode
  /** What can be done about it. */
  action?: ReactNode
  /** More rows. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
}

/** A dated card: the day on the left, what happens on the right. */
export function EventItem({
  recordTypeName,
  title,
  description,
  place,
  date,
  isCancelled = false,
  isOnline = false,
  inverted = false,
  onPress,
  time,
  action,
  children,
  style,
  indicatorStyle,
}: EventItemProps) {
  const {t, locale} = useTranslation()
  const styles = useEventItemStyles()[inverted ? 'inverted' : 'plain']
  const moment = useParsedDate(date)?.locale(locale)
  const fading = isCancelled && styles.faded
  // The longest month just fits.
  const dateWidth = DATE_WIDTH * useLetterScale()

  return (
    <View style={[styles.container, style]}>
      <TouchableOpacity disabled={!onPress} onPress={onPress} style={styles.event}>
        <View style={[styles.dateContainer, {width: dateWidth}, fading]}>
          {moment && (
            <AppText type="h1" style={styles.dayText}>
              {moment.format('D')}
            </AppText>
          )}
          <AppText
            type="bodySecondary"
            align="center"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.monthText}
          >
            {moment ? capitalizeFirstLetter(moment.format('MMMM')) : ''}
          </AppText>
        </View>
        <View style={[styles.indicatorContainer, fading]}>
          <View style={[styles.indicator, indicatorStyle]} />
        </View>
        <View style={styles.content}>
          {!!recordTypeName && (
            <AppText type="h4" numberOfLines={2} style={[styles.title, fading]}>
              {recordTypeName}
            </AppText>
          )}
          {!!title && (
            <AppText type="bodySecondary" numberOfLines={2} style={[styles.description, fading]}>
              {title}
            </AppText>
          )}
          {!!description && (
            <AppText type="bodySecondary" numberOfLines={1} style={[styles.description, fading]}>
              {description}
            </AppText>
          )}
          <View style={styles.additionalContent}>
            {isOnline && <InfoRow icon="online" text="Online" inverted={inverted} style={fading} />}
            {!!place && <InfoRow icon="pin" text={place} inverted={inverted} style={fading} />}
            {time ?? (
              <InfoRow
                icon="clock"
                text={moment?.format('HH:mm')}
                inverted={inverted}
                style={fading}
              />
            )}
            {isCancelled && (
              <InfoRow
                icon="close"
                text={t('VisitInfo.cancelledVisit')}
                inverted={inverted}
                iconContainerStyle={styles.canceledIconContainer}
                iconStyle={styles.canceledIcon}
              />
            )}
            {children}
          </View>
        </View>
      </TouchableOpacity>
      {/* Beside what opens the event, for a screen reader finds no button within another. */}
      {!!action && <View style={styles.action}>{action}</View>}
      {isOnline && (
        <View style={[styles.onlineIconContainer, fading]}>
          <View style={styles.onlineIconBg} />
          <TavIcon name="online-visit" style={styles.onlineIcon} />
        </View>
      )}
    </View>
  )
}

export interface EventItemRowProps extends ContactRowProps {
  icon?: IconName
  inverted?: boolean
}

const twoLines = {numberOfLines: 2}

function InfoRow({
  inverted = false,
  style,
  iconStyle,
  iconContainerStyle,
  textStyle,
  ...rowProps
}: EventItemRowProps) {
  const styles = useEventItemStyles()[inverted ? 'inverted' : 'plain']
  return (
    <ContactRow
      {...rowProps}
      textProps={twoLines}
      style={[styles.infoRow, style]}
      iconStyle={[styles.icon, iconStyle]}
      iconContainerStyle={[styles.iconContainer, iconContainerStyle]}
      textStyle={[styles.infoRowText, textStyle]}
    />
  )
}

/** A row in the card's own look. */
EventItem.Row = InfoRow
