import {StyleSheet, View} from 'react-native'
import Animated from 'react-native-reanimated'
import {makeClockIcon} from '@/assets/illustrations'
import {CollapsibleText, ContactRow, Row, TextButton} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, fonts, rem, useTheme} from '@/theme'
import {formatClinicPhone} from '@/utils/phone'
import {extractClinicCoordinates} from '../map/coordinates'
import {callPhone} from './callPhone'
import {type ClinicTabProps, useTabScroll} from './useTabScroll'

/** How to reach a clinic, and what it says of itself. */
export function Contacts({clinic, scrollY}: ClinicTabProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  const scrollProps = useTabScroll(scrollY)
  const {address, nearbyTransportHubs, workTime, description} = clinic
  const phone = formatClinicPhone(clinic.phone)

  const clinics = [clinic]
  // Without coordinates there is no map.
  const openMap = extractClinicCoordinates(clinic)
    ? () => navigation.push('ClinicsMap', {clinics})
    : undefined

  return (
    <Animated.ScrollView {...scrollProps} nestedScrollEnabled>
      {(address || nearbyTransportHubs) && (
        <View>
          <Row>
            <Title>{t('form.address')}</Title>
            {openMap && (
              <TextButton onPress={openMap} style={styles.mapButton}>
                {t('onMap')}
              </TextButton>
            )}
          </Row>
          {!!address && <ContactRow icon="pin" text={address} onPress={openMap} />}
          {!!nearbyTransportHubs && <ContactRow icon="metro" text={nearbyTransportHubs} />}
        </View>
      )}
      {(phone || workTime) && (
        <View>
          <Title>{t('Clinic.contacts')}</Title>
          {!!phone && <ContactRow icon="phone" text={phone} onPress={() => callPhone(phone)} />}
          {!!workTime && <ContactRow xml={makeClockIcon(colors.basedBlue)} text={workTime} />}
        </View>
      )}
      {!!description && (
        <View>
          <Title>{t('Clinic.aboutClinic')}</Title>
          <CollapsibleText type="bodySecondary">{description}</CollapsibleText>
        </View>
      )}
    </Animated.ScrollView>
  )
}

const Title = ({children}: {children: string}) => (
  <AppText type="h3" role="heading" style={styles.title}>
    {children}
  </AppText>
)

const styles = StyleSheet.create({
  title: {marginTop: rem(16), marginBottom: rem(6), fontFamily: fonts.bold},
  mapButton: {paddingLeft: rem(20), paddingRight: 0, paddingVertical: rem(6), marginTop: rem(10)},
})
