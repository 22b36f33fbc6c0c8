import type {ConfigType, Dayjs} from 'dayjs'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {formatDisplayDate, useAppInfo, useClinicFilials} from '@/api'
import type {DoctorInfo} from '@/api/schema'
import {Avatar, InfoRow, UNKNOWN_TEXT} from '@/components'
import {parseDate} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {isCabinet} from '@/utils/doctors'
import {toShortName} from '@/utils/text'
import {readOtherClock} from '@/utils/visitTime'
import {toAgeGroup} from '../admission/ageGroups'

interface VisitInfoHeaderProps {
  /** Without one nothing is rendered. */
  doctor?: DoctorInfo
  clientName?: string
  clientPhotoUrl?: string
  specialization?: string
  visitKindName?: string
  isVisitOnline?: boolean
  /** a slot, a day ("YYYY-MM-DD") or a date object */
  date?: ConfigType
  withTime?: boolean
  /** the moment itself, once it is known: the patient's own clock may show another time */
  start?: Dayjs | null
  /** the doctor's own clinic without it */
  clinicId?: number
  cabinetNumber?: string
  /** roubles */
  price?: number
  onDoctorPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** What, who, where and when: a visit in rows. */
export function VisitInfoHeader({
  doctor,
  clientName,
  clientPhotoUrl,
  specialization,
  visitKindName,
  isVisitOnline = false,
  date,
  withTime = true,
  start = null,
  clinicId: givenClinicId,
  cabinetNumber,
  price,
  onDoctorPress,
  style,
}: VisitInfoHeaderProps) {
  const {t, locale} = useTranslation()
  const {isPetClinic} = useAppInfo()
  const navigation = useNavigation()
  const clinicId = givenClinicId ?? doctor?.clinicId
  const {data: clinics} = useClinicFilials(clinicId)
  const clinic = clinics?.find(({id}) => id === clinicId)
  const unknownText = clinics ? undefined : UNKNOWN_TEXT
  if (!doctor) return null

  const moment = parseDate(date)?.locale(locale) ?? null
  const dateText = moment && formatDisplayDate(moment) + (withTime ? moment.format(', HH:mm') : '')
  const yourTime = readOtherClock(moment, start, locale)
  const openClinic = clinic && (() => navigation.push('ClinicInfo', {clinic}))

  return (
    <View style={style}>
      <InfoRow
        label={t('consultationType')}
        text={t(isVisitOnline ? 'consultationTypes.online' : 'consultationTypes.offline')}
      />
      <InfoRow
        label={t('Profile.patient')}
        text={clientName}
        icon={<Avatar url={clientPhotoUrl} isAuthTokenRequired />}
      />
      <InfoRow
        label={t('doctor')}
        text={toShortName(doctor.firstName, doctor.lastName, doctor.middleName)}
        icon={<Avatar url={doctor.photoUrl} />}
        onPress={onDoctorPress}
      />
      <InfoRow
        label={t('VisitInfoHeader.cabinet')}
        text={isCabinet(doctor) ? doctor.plSubjName : undefined}
      />
      <InfoRow label={t('VisitInfoHeader.cabinetNumber')} text={cabinetNumber} />
      <InfoRow label={t('specialization')} text={specialization} />
      {!isPetClinic && (
        <InfoRow
          label={t('VisitInfoHeader.ageGroup')}
          text={t(`ageGroupEnum.${toAgeGroup(doctor.ageGroup)}`)}
        />
      )}
      <InfoRow label={t('common.visitKind')} text={visitKindName} />
      <InfoRow
        label={t('common.clinic')}
        text={clinic?.title ?? unknownText}
        onPress={openClinic}
      />
      <InfoRow
        label={t('form.address')}
        text={clinic?.address ?? unknownText}
        onPress={openClinic}
      />
      <InfoRow
        label={t('VisitInfoHeader.consultationDate')}
        text={dateText}
        separator={!!yourTime || !!price}
      />
      <InfoRow label={t('VisitInfoHeader.yourTime')} text={yourTime} separator={!!price} />
      <InfoRow
        label={t('VisitInfoHeader.consultationPrice')}
        text={price && `${price} руб.`}
        separator={false}
      />
    </View>
  )
}
