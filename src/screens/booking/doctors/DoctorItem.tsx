import {type StyleProp, View, type ViewStyle} from 'react-native'
import {useAppInfo, useToggleFavoriteDoctor} from '@/api'
import type {ClinicDoctor, ClinicFilial, VisitKind} from '@/api/schema'
import {Avatar, TouchableOpacity} from '@/components'
import {useDoctorSpecs} from '@/hooks'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {useIsAuthorized, usePreferredVisitKind} from '@/store'
import {AppText, fonts, TavIcon} from '@/theme'
import {isCabinet} from '@/utils/doctors'
import {useBookingItemStyles} from './useBookingItemStyles'
import {VisitKinds} from './VisitKinds'
import {getDefaultVisitKind} from './visitKindRules'

interface DoctorItemProps {
  doctor: ClinicDoctor
  /** "YYYY-MM-DD": the day whose free times are offered; without it none are */
  date?: string
  clinic?: ClinicFilial
  selectedVisitKindId?: number
  onVisitKindChange?: (visitKindId: number) => void
  /** Without a time, the patient asks the clinic for one. */
  onTimeSlotPress?: (visitKind?: VisitKind, timeSlot?: string) => void | Promise<void>
  onPress?: (doctor: ClinicDoctor) => void
  hideDoctorInfo?: boolean
  style?: StyleProp<ViewStyle>
  infoContainerStyle?: StyleProp<ViewStyle>
  visitKindsStyle?: StyleProp<ViewStyle>
}

/** A doctor or a cabinet, wherever they are listed. */
export function DoctorItem({
  doctor: item,
  date,
  clinic,
  selectedVisitKindId,
  onVisitKindChange,
  onTimeSlotPress,
  onPress,
  hideDoctorInfo = false,
  style,
  infoContainerStyle,
  visitKindsStyle,
}: DoctorItemProps) {
  const {doctor, visitKinds = []} = item
  const {preferredVisitKindId, setPreferredVisitKindId} = usePreferredVisitKind({
    plSubjId: doctor.plSubjId ?? 0,
  })

  // The kind remembered for a schedule may be missing in a list that was filtered.
  const findKind = (kindId?: number) => visitKinds.find(({id}) => id === kindId)
  const visitKind =
    findKind(selectedVisitKindId) ??
    findKind(preferredVisitKindId) ??
    getDefaultVisitKind(visitKinds)

  return (
    <View style={style}>
      {!hideDoctorInfo && <DoctorLine item={item} onPress={onPress} style={infoContainerStyle} />}
      {date && (
        <VisitKinds
          doctor={doctor}
          visitKinds={visitKinds}
          selected={visitKind}
          onSelect={id => {
            setPreferredVisitKindId(id)
            onVisitKindChange?.(id)
          }}
          onTimeSlotPress={timeSlot => onTimeSlotPress?.(visitKind, timeSlot)}
          clinic={clinic}
          date={date}
          style={visitKindsStyle}
        />
      )}
    </View>
  )
}

interface DoctorLineProps {
  item: ClinicDoctor
  onPress?: (doctor: ClinicDoctor) => void
  style?: StyleProp<ViewStyle>
}

function DoctorLine({item, onPress, style}: DoctorLineProps) {
  const {doctor} = item
  const styles = useBookingItemStyles()
  const {specialitiesString} = useDoctorSpecs({doctorId: doctor.id})
  // The row itself names one speciality. All of them come with another request.
  const specialities = specialitiesString || doctor.specializationInfo

  return (
    <View style={[styles.doctor, style]}>
      <TouchableOpacity
        disabled={!onPress}
        onPress={() => onPress?.(item)}
        style={[styles.doctor, styles.person]}
      >
        <Avatar url={doctor.photoUrl} style={styles.photo} />
        <View style={styles.names}>
          <AppText style={{fontFamily: fonts.bold}}>{doctor.plSubjName}</AppText>
          {!isCabinet(doctor) && !!specialities && (
            <AppText type="bodySecondary">{specialities}</AppText>
          )}
        </View>
      </TouchableOpacity>
      <FavoriteHeart item={item} />
    </View>
  )
}

/** Only signed-in patients have favourites. */
function FavoriteHeart({item: {doctor, review}}: {item: ClinicDoctor}) {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const isAuthorized = useIsAuthorized()
  const {toggleFavoriteDoctor} = useToggleFavoriteDoctor()
  const styles = useBookingItemStyles()
  const isFavorite = !!review?.isFavorite
  if (!appInfo?.showFavoriteDoctors || !isAuthorized || isCabinet(doctor)) return null

  // A refused change shows by itself: the heart turns back.
  const toggle = () => toggleFavoriteDoctor({doctor, isFavorite}).catch(() => {})
  return (
    <TouchableOpacity
      accessibilityRole="switch"
      accessibilityState={{checked: isFavorite}}
      accessibilityLabel={t('Favorite.isFavorite')}
      onPress={toggle}
      style={reach(12)}
    >
      <TavIcon name="heart" style={isFavorite ? styles.favoriteHeart : styles.heart} />
    </TouchableOpacity>
  )
}
