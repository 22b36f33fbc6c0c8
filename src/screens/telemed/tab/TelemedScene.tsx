import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {invalidate, QueryKeys} from '@/api'
import type {Visit} from '@/api/schema'
import {
  Avatar,
  headerRightButtonStyle,
  headerRightContainerStyle,
  Loader,
  NotificationsIcon,
  SearchInput,
  TouchableOpacity,
} from '@/components'
import {CONSULTATION_TYPES} from '@/config/constants'
import {useCallAfter, useNow} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {SpecialitiesList} from '@/screens/doctors'
import {isVisitContinues} from '@/screens/visits'
import {openChat, useAppDispatch} from '@/store'
import {AppText, createStylesHook, rem, textStyles, theme, useTheme} from '@/theme'
import {getVisitTime} from '@/utils/visitTime'
import {useOnlineVisits} from './useOnlineVisits'

/** The way to a doctor without leaving the house: the patient's own consultations, and new ones. */
export function TelemedScene() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const {visits, isLoading} = useOnlineVisits()
  const [search, setSearch] = useState('')
  useRequestedChat()

  useEffect(() => {
    navigation.setOptions({
      // A smaller title, since it is long and stands beside the bell.
      headerTitleStyle: [textStyles.h2, {color: colors.black}],
      headerRight: () => (
        <NotificationsIcon style={headerRightContainerStyle} buttonStyle={headerRightButtonStyle} />
      ),
    })
  }, [navigation, colors])

  const running = useRunning(visits)
  const wanted = search.trim().toLowerCase()

  return (
    <View style={styles.screen}>
      <SearchInput
        maxLength={50}
        placeholder={t('Telemed.searchInputPlaceholder')}
        value={search}
        onChangeText={setSearch}
      />
      <View>
        {running.length > 0 && (
          <MyConsultationsHeader
            isOnlineDotOnDocShowed
            title={t('Telemed.activeConsultation')}
            visits={running}
            onPress={() => {
              const doctor = running[0]?.chatInfo?.doctorUserId
              if (doctor) dispatch(openChat({doctor}))
            }}
          />
        )}
        <MyConsultationsHeader
          title={t('Telemed.myConsultations')}
          visits={keepOnePerDoctor(visits)}
          isLoadingVisits={isLoading}
          onPress={() => dispatch(openChat({doctor: null}))}
        />
      </View>
      <SpecialitiesList
        compact
        withOnlineSlots
        withRefreshControl
        onRefresh={() => invalidate(QueryKeys.appointments)}
        sortOrder="natural"
        filter={({name = ''}) => name.toLowerCase().includes(wanted)}
        onPress={specialization =>
          navigation.navigate('Doctors', {
            specialization,
            title: specialization.name,
            consultationType: CONSULTATION_TYPES.ONLINE,
          })
        }
      />
    </View>
  )
}

const keepOnePerDoctor = (visits: Visit[]) =>
  [...new Map(visits.toReversed().map(visit => [visit.doctor?.id, visit])).values()].reverse()

/** Opens the chat that a pressed message of the clinic asks for. */
function useRequestedChat() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const {openChatId} = useRoute<'Telemed'>().params ?? {}
  useEffect(() => {
    if (!openChatId) return
    dispatch(openChat({doctor: Number(openChatId)}))
    // The next message of the same doctor counts again.
    navigation.setParams({openChatId: undefined})
  }, [openChatId])
}

/** Renders again when a consultation begins or ends. */
function useRunning(visits: Visit[]) {
  const {now, refreshNow} = useNow()
  const next = Math.min(
    ...visits
      .flatMap(visit => Object.values(getVisitTime(visit)))
      .flatMap(moment => (moment?.isAfter(now) ? moment.valueOf() : [])),
  )
  useCallAfter(next, refreshNow)
  return visits.filter(visit => isVisitContinues(visit, now))
}

interface MyConsultationsHeaderProps {
  title: string
  visits: Visit[]
  isLoadingVisits?: boolean
  isOnlineDotOnDocShowed?: boolean
  onPress: () => void
}

const SHOWN_DOCTORS = 3

function MyConsultationsHeader({
  title,
  visits,
  isLoadingVisits = false,
  isOnlineDotOnDocShowed = false,
  onPress,
}: MyConsultationsHeaderProps) {
  const rowStyles = useStyles()
  const doctors = visits.flatMap(({doctor}) => (doctor?.photoUrl ? doctor : []))
  return (
    <TouchableOpacity onPress={onPress} style={rowStyles.row}>
      <AppText type="h4" style={rowStyles.title}>
        {title}
      </AppText>
      {isLoadingVisits && !doctors.length && <Loader small bare />}
      {doctors.slice(0, SHOWN_DOCTORS).map(({id, photoUrl}, index) => (
        <View key={id} style={[rowStyles.doctor, index > 0 && rowStyles.next]}>
          <Avatar url={photoUrl} />
          {isOnlineDotOnDocShowed && <View style={rowStyles.dot} />}
        </View>
      ))}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, gap: rem(12), paddingTop: rem(12), paddingHorizontal: theme.screenHSpace},
})

const useStyles = createStylesHook(colors => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rem(56),
    borderBottomWidth: 1,
    borderColor: colors.extraLightGrey,
  },
  title: {flex: 1},
  doctor: {borderRadius: rem(16), borderWidth: 1, borderColor: colors.white},
  next: {marginLeft: -rem(10)},
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: rem(10),
    height: rem(10),
    borderRadius: rem(5),
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.electricGreen,
  },
}))
