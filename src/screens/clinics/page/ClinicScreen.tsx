import {useState} from 'react'
import {StatusBar, View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import {BottomButton, TabStrip} from '@/components'
import type {ClinicTab} from '@/config/brand.types'
import brandConfig from '@/config/brandConfig'
import {useTranslation} from '@/i18n'
import {type ClinicInfoParams, useIsFocused, useNavigation, useRoute} from '@/scenes'
import {useCommonStyles} from '@/theme'
import {ClinicDoctors} from '../doctors/ClinicDoctors'
import {Photos} from '../photos/Photos'
import {ClinicPageHeader} from './ClinicPageHeader'
import {Contacts} from './Contacts'

const {initial_tab, available_tabs, tabs_with_visit_button} = brandConfig.clinic_info

const tabs = {
  contacts: Contacts,
  doctors: ClinicDoctors,
  photos: Photos,
  // Clinics have no reviews yet: a brand that shows the tab has it empty.
  reviews: () => null,
}

export function ClinicScreen() {
  const {params} = useRoute<'ClinicInfo'>()
  // An open page may be given another clinic.
  return <ClinicPage key={params.clinic.id} {...params} />
}

function ClinicPage({clinic, showButton = true}: ClinicInfoParams) {
  const {t} = useTranslation()
  const {fill} = useCommonStyles()
  const isFocused = useIsFocused()
  const navigation = useNavigation()
  const scrollY = useSharedValue(0)
  const [selectedTab, setSelectedTab] = useState<ClinicTab>(initial_tab)
  const Tab = tabs[selectedTab]

  return (
    <View style={fill}>
      {isFocused && <StatusBar barStyle="light-content" animated />}
      <ClinicPageHeader
        scrollY={scrollY}
        name={clinic.title ?? ''}
        background={clinic.background}
        logo={clinic.logo}
      >
        <TabStrip
          items={available_tabs
            .filter(id => id !== 'photos' || clinic.imageCount)
            .map(id => ({id, title: t(`ClinicTabs.${id}`)}))}
          selectedTab={selectedTab}
          onSelect={setSelectedTab}
        />
      </ClinicPageHeader>
      <Tab clinic={clinic} scrollY={scrollY} />
      {showButton && tabs_with_visit_button.includes(selectedTab) && (
        <BottomButton onPress={() => navigation.push('Specs', {clinic})}>
          {t('appointment')}
        </BottomButton>
      )}
    </View>
  )
}
