/*
 * Puts together a doctor's page: a header that folds, two tabs, and one scroll view for the
 * content of either. DoctorScreen only keys the page by its params; DoctorPage loads the doctor,
 * keeps the selected tab and shares scrollY between the scroll view that moves it and the header
 * that follows it.
 */
import {useState} from 'react'
import {StatusBar, StyleSheet, useWindowDimensions, View} from 'react-native'
import Animated from 'react-native-reanimated'
import {useAppInfo, useClinicDoctor} from '@/api'
import {DataLoadingError, Loader, TabStrip, useCollapsingScroll} from '@/components'
import {useDoctorSpecs, useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {type DoctorScreenParams, useIsFocused, useRoute} from '@/scenes'
import {DoctorSpecialities} from '@/screens/booking'
import {AppText, rem, useCommonStyles} from '@/theme'
import {formatDoctorFullName} from '@/utils/doctors'
import {DoctorAboutTab} from './DoctorAboutTab'
import {DoctorPageHeader} from './DoctorPageHeader'
import {useDoctorScreenAnalytics} from './useDoctorScreenAnalytics'
import {useHeaderHeights} from './useHeaderAnimation'

/** @spare */
export const DoctorTabsEnum = {About: 'about', Schedule: 'schedule'} as const

/**
 * A changed key remounts DoctorPage, so the tab and scroll position start afresh too. Ids 7 and 3
 * without a tab give "7,3,", and with the schedule tab "7,3,schedule".
 */
export function DoctorScreen() {
  const {params} = useRoute<'Doctor'>()
  const {doctorId, clinicId, initialTab} = params
  // An open page may be given another doctor, whose times must not stand under the first one's name.
  return <DoctorPage key={[doctorId, clinicId, initialTab].join()} {...params} />
}

function DoctorPage({doctorId, clinicId, initialTab = DoctorTabsEnum.About}: DoctorScreenParams) {
  const {t} = useTranslation()
  const {fill} = useCommonStyles()
  const isFocused = useIsFocused()
  const {appInfo} = useAppInfo()
  const {height} = useWindowDimensions()
  const {top, bottom} = useSafeAreaInsets()
  // State takes initialTab only on mount; a later change reaches it because the key above contains
  // initialTab.
  const [selectedTab, setSelectedTab] = useState(initialTab)

  const {item, isAnswered, isLoading, error, refetch} = useClinicDoctor({doctorId, clinicId})
  const {specialitiesString} = useDoctorSpecs({doctorId})
  useDoctorScreenAnalytics(formatDoctorFullName(item))

  // False until both the settings and the doctor are there, and also for a rating of 0, so no
  // empty stars are shown.
  const isRatingVisible = !!appInfo?.showDoctorsRating && !!item?.doctor.rating
  const header = useHeaderHeights(isRatingVisible)
  // The scroll view gets scrollProps and the header gets scrollY; both rest on the same
  // animationDistance.
  const {scrollY, scrollProps} = useCollapsingScroll(header.animationDistance)

  // The order of the checks matters. The about tab shows as soon as there is an item, but the
  // schedule also waits for isAnswered, and until then falls through to the loader or the notice.
  // The notice offers a retry after an error and otherwise says that nothing was found.
  const renderContent = () => {
    const isSchedule = selectedTab === DoctorTabsEnum.Schedule
    if (item && !isSchedule) return <DoctorAboutTab doctor={item.doctor} />
    if (item && isAnswered) return <DoctorSpecialities doctor={item.doctor} />
    if (isLoading) return <Loader />
    return (
      <View style={styles.notice}>
        {error ? (
          <DataLoadingError onRetry={refetch} />
        ) : (
          <AppText align="center">{t('doctorsList.empty')}</AppText>
        )}
      </View>
    )
  }

  // For a window of 800 and a distance of 120, minHeight is 920, which leaves 120 to scroll even
  // with little content. The top padding starts the content below the open header. The light
  // status bar is mounted only while the page is focused, so it doesn't stay on for the scene that
  // covers it.
  return (
    <View style={fill}>
      {isFocused && <StatusBar barStyle="light-content" animated />}
      <DoctorPageHeader
        doctor={item}
        specialization={specialitiesString || item?.doctor.specializationInfo}
        isRatingVisible={isRatingVisible}
        scrollY={scrollY}
      >
        {item && (
          <TabStrip
            items={[
              {id: DoctorTabsEnum.About, title: t('Doctor.Tabs.about')},
              {id: DoctorTabsEnum.Schedule, title: t('Doctor.Tabs.schedule')},
            ]}
            selectedTab={selectedTab}
            onSelect={setSelectedTab}
          />
        )}
      </DoctorPageHeader>
      <Animated.ScrollView
        {...scrollProps}
        nestedScrollEnabled
        contentContainerStyle={{
          // Enough space to scroll until the header is closed, however short the tab is.
          minHeight: height + header.animationDistance,
          paddingTop: header.open + top + rem(16),
          paddingBottom: header.collapsed + top + bottom,
        }}
      >
        {renderContent()}
      </Animated.ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {paddingVertical: rem(35)},
})
