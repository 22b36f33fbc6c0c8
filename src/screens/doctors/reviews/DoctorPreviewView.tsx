/*
 * Shows a doctor's picture beside the full name and the specialization. It keeps no state, and the
 * reviews list puts it into its header.
 */
import {View} from 'react-native'
import type {DoctorInfo} from '@/api/schema'
import {Avatar} from '@/components'
import {AppText, createStylesHook, rem} from '@/theme'
import {formatDoctorFullName} from '@/utils/doctors'

/** Whom the reviews are about. */
export function DoctorPreviewView({doctor}: {doctor: DoctorInfo}) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <Avatar url={doctor.photoUrl} style={styles.photo} />
      <View style={styles.texts}>
        <AppText type="h4">{formatDoctorFullName({doctor})}</AppText>
        <AppText type="bodySecondary">{doctor.specializationInfo}</AppText>
      </View>
    </View>
  )
}

/**
 * The radius is half of the photo's side, which makes it a circle. The texts take the width that
 * is left, so a long name wraps.
 */
const useStyles = createStylesHook(colors => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: rem(16), paddingVertical: rem(24)},
  photo: {
    width: rem(48),
    height: rem(48),
    borderRadius: rem(24),
    backgroundColor: colors.extraLightBlue,
  },
  texts: {flex: 1},
}))
