/*
 * Loads the direction named by the route's id and shows its details above at most one button. The
 * outer component settles loading, failure and absence, so the inner one can rely on a direction
 * being there. What the inner one offers depends on the visit id and option count from
 * useDirectionNewVisit, which also supplies the step that starts a booking.
 */
import {View} from 'react-native'
import {formatDisplayDate, useDirection} from '@/api'
import type {Direction} from '@/api/schema'
import {Avatar, BottomButton, ContentState, InfoRow, ScreenContainer} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {AppText, createStylesHook, rem} from '@/theme'
import {parseDate} from '@/utils/parseDate'
import {convertFullNameToShort} from '@/utils/text'
import {PatientRow} from '../PatientRow'
import {DirectionInfoSkeleton} from './DirectionInfoSkeleton'
import {useDirectionNewVisit} from './useDirectionNewVisit'

/** One referral, with the way to its visit or to booking one. */
export function DirectionInfoScreen() {
  const {params} = useRoute<'DirectionInfo'>()
  const {direction, isLoading, error, refetch} = useDirection(params.id)

  // A direction at hand comes before the loading and error checks, so a reload or a failed refetch
  // doesn't take the details off the screen. The key gives another direction a fresh component.
  if (direction) return <DirectionInfo key={direction.id} direction={direction} />
  if (isLoading) return <DirectionInfoSkeleton />
  return <ContentState error={error} onRetry={refetch} isEmpty />
}

function DirectionInfo({direction}: {direction: Direction}) {
  const {t, locale} = useTranslation()
  const styles = useStyles()
  const navigation = useNavigation()
  const {bottom} = useSafeAreaInsets()
  const {optionsCount, visitId, startBooking} = useDirectionNewVisit({direction})
  // A missing or unreadable date yields undefined instead of a formatted text. The locale has to
  // be set before formatting, as it decides the language of the date.
  const toDateText = (text?: string) => {
    const date = parseDate(text)?.locale(locale)
    return date && formatDisplayDate(date)
  }

  // The two button conditions exclude each other through visitId. With a visit, the button opens
  // it; without one, booking is offered if there is at least one option; with neither, there is no
  // button and the notice explains why.
  return (
    <View style={[styles.screen, {marginBottom: bottom}]}>
      <ScreenContainer scrollable contentContainerStyle={styles.content}>
        <AppText type="h4" align="center" role="heading">
          {direction.visitKindName}
        </AppText>
        <PatientRow />
        <InfoRow
          label={t('DirectionInfo.appointed')}
          text={convertFullNameToShort(direction.doctorName ?? '')}
          icon={<Avatar />}
        />
        <InfoRow label={t('DirectionInfo.beginDate')} text={toDateText(direction.beginDate)} />
        <InfoRow label={t('DirectionInfo.validUntil')} text={toDateText(direction.endDate)} />
        {optionsCount === 0 && (
          <AppText style={styles.notice}>
            {t('DirectionInfo.cant_add_visit')} {t('DirectionInfo.no_available_planning')}
          </AppText>
        )}
      </ScreenContainer>
      {visitId === undefined && optionsCount > 0 && (
        <BottomButton overlay={false} onPress={startBooking}>
          {t('makeAppointment')}
        </BottomButton>
      )}
      {visitId !== undefined && (
        <BottomButton
          overlay={false}
          onPress={() => navigation.navigate('VisitInfo', {visitId, clinicId: direction.clinicId})}
        >
          {t('DirectionInfo.goToVisit')}
        </BottomButton>
      )}
    </View>
  )
}

const useStyles = createStylesHook(() => ({
  screen: {flex: 1},
  // The button lies over the end of it.
  content: {paddingBottom: rem(100)},
  notice: {marginTop: rem(16)},
}))
