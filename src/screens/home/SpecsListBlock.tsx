/*
 * Shows three specialities on the home page and opens the doctors of the one tapped. Tabs for
 * clinic and online visits appear only for a signed-in patient who has telemedicine; everybody
 * else gets clinic visits. The chosen tab decides both how the list is filtered and which
 * consultation type goes to the doctors' screen.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useUserInfo} from '@/api'
import type {DoctorSpecialization} from '@/api/schema'
import {ContentHead, Tabs} from '@/components'
import {CONSULTATION_TYPES, type ConsultationType} from '@/config/constants'
import {useIsAuthorized} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {SpecialitiesList} from '@/screens/doctors'
import {rem, theme} from '@/theme'
import {AnalyticEventName, analytics} from '@/utils/analytics'

const {OFFLINE, ONLINE} = CONSULTATION_TYPES

/** The first specialities, for visits at the clinic and online. */
export const SpecsListBlock = () => (useIsAuthorized() ? <PatientSpecs /> : <Specs />)

/**
 * A component of its own because hooks can't be called conditionally: this way the user info is
 * asked for only when somebody is signed in.
 */
function PatientSpecs() {
  const {isTelemedAvailable} = useUserInfo()
  return <Specs isWithTabs={isTelemedAvailable} />
}

function Specs({isWithTabs = false}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const [chosenType, setChosenType] = useState<ConsultationType>(OFFLINE)
  // The choice counts only while the tabs are there. If telemedicine goes away after ONLINE was
  // chosen, the list and the navigation both fall back to OFFLINE.
  const consultationType = isWithTabs ? chosenType : OFFLINE

  const open = (specialization: DoctorSpecialization) => {
    const {name} = specialization
    analytics.reportEvent({
      name: AnalyticEventName.Navigation,
      attributes: {specialization: name, from: 'Home', to: 'Doctors'},
    })
    // `consultationType` is the one of the current render, so the doctors' screen matches the tab
    // in view.
    navigation.navigate('Doctors', {specialization, title: name, consultationType})
  }

  return (
    <View style={styles.block}>
      <ContentHead
        title={t('Home.specialists')}
        onPressAll={() => navigation.navigate('Specs')}
        style={!isWithTabs && styles.lastBeforeList}
      />
      {isWithTabs && (
        <Tabs
          tabs={[
            {key: OFFLINE, title: t('consultationTypes.offlineShort')},
            {key: ONLINE, title: t('consultationTypes.onlineShort')},
          ]}
          selectedKey={consultationType}
          onChangeTab={setChosenType}
          style={styles.tabs}
        />
      )}
      <SpecialitiesList
        isPartOfPage
        limit={3}
        sortOrder="preset"
        withOnlineSlots={consultationType === ONLINE}
        onPress={open}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: {paddingHorizontal: theme.screenHSpace},
  lastBeforeList: {marginBottom: 0},
  tabs: {marginBottom: rem(10)},
})
