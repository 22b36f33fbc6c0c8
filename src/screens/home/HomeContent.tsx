/*
 * Lays out the blocks of the home page from top to bottom, for a patient or for a guest. The
 * `patient` prop makes the difference: without it the person's row, the notifications and the
 * appointments are left out. The patient's data is read by the caller and only passed down, so a
 * retry goes back up through the function that came with it. Further blocks are named by the
 * brand's configuration and looked up in a table of components.
 */
import type {ComponentType} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAppInfo} from '@/api'
import type {Direction, NotificationItem, Visit} from '@/api/schema'
import {
  ContentHead,
  ContentList,
  DataLoadingError,
  Later,
  NotificationsIcon,
  Row,
} from '@/components'
import brandConfig from '@/config/brandConfig'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {DirectionItem} from '@/screens/medcard'
import {PromoPreviewList} from '@/screens/promotions'
import {StoryWidget} from '@/screens/stories'
import {VisitEventItem} from '@/screens/visits'
import {rem, theme} from '@/theme'
import {AppCodesPicker} from './clinics/AppCodesPicker'
import {OnlineVisitStartedWidget} from './onlineVisit/OnlineVisitStartedWidget'
import {MmkPicker} from './people/MmkPicker'
import {FastDecisions} from './quickActions/FastDecisions'
import {Slider} from './Slider'
import {SpecsListBlock} from './SpecsListBlock'

interface PatientData {
  notifications: NotificationItem[]
  visits: Visit[]
  directions: Direction[]
  /** Something of the patient's own couldn't be read. */
  hasFailure: boolean
  /**
   * Called from the error block, which stands above the lists and doesn't replace them: whatever
   * could be read stays in view.
   */
  retry: () => unknown
}

/**
 * The keys are the names that the brand's configuration uses. Positions of `{2: 'promos', 1:
 * 'specs'}` give the specialities first and the promotions after them.
 */
const BRAND_BLOCKS: Record<string, ComponentType | undefined> = {
  specs: SpecsListBlock,
  promos: PromoPreviewList,
}

/** Ordered by their numbers: JavaScript lists whole-number keys that way. */
const brandBlocks = Object.values(brandConfig.home.content_positions)

/** What concerns the patient now, then what the clinic offers to everybody; to a guest only that. */
export const HomeContent = ({patient}: {patient?: PatientData}) => (
  <>
    <AppCodesPicker />
    {patient && (
      <Row style={styles.person}>
        <MmkPicker />
        <NotificationsIcon style={styles.bell} buttonStyle={styles.bellButton} />
      </Row>
    )}
    <OnlineVisitStartedWidget />
    {patient && <Notifications notifications={patient.notifications} />}
    <FastDecisions />
    <Later>
      <StoryWidget isAutoPlayStoryEnabled={!!patient} />
      {patient && <Appointments {...patient} />}
      {brandBlocks.map(name => {
        // A configured name without an entry here gives undefined and is skipped, so the rest of
        // the page still renders. The name is the React key too, so a configuration should hold it
        // once.
        const Block = BRAND_BLOCKS[name]
        return Block && <Block key={name} />
      })}
    </Later>
  </>
)

function Notifications({notifications}: Pick<PatientData, 'notifications'>) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  // The hooks stand above this return because they must run in every render. With no messages the
  // heading disappears as well.
  if (!notifications.length) return null

  return (
    <View>
      <View style={styles.side}>
        <ContentHead
          title={t('Notifications.routeName')}
          onPressAll={() => navigation.navigate('Notifications')}
        />
      </View>
      <Slider notifications={notifications} />
    </View>
  )
}

/** The visits that are booked, and those that a doctor asks for. */
function Appointments({visits, directions, hasFailure, retry}: PatientData) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  // Until the app info has arrived, it counts as directions being switched off. Once they are on,
  // at most three are rendered: of five, the first three show here and the heading leads to the
  // full list.
  const {appInfo} = useAppInfo()

  return (
    <>
      {hasFailure && (
        <View style={styles.failure}>
          <DataLoadingError onRetry={retry} />
        </View>
      )}
      {visits.length > 0 && (
        <View style={styles.side}>
          <ContentHead
            title={t('appointments')}
            onPressAll={() => navigation.navigate('VisitsList')}
          />
          <ContentList
            isPartOfPage
            gap={rem(12)}
            items={visits}
            renderItem={({item}) => <VisitEventItem item={item} />}
          />
        </View>
      )}
      {!!appInfo?.isDirectionsEnabled && directions.length > 0 && (
        <View style={styles.side}>
          <ContentHead
            title={t('Home.directions')}
            onPressAll={() => navigation.navigate('Directions')}
          />
          <ContentList
            isPartOfPage
            gap={rem(12)}
            items={directions.slice(0, 3)}
            renderItem={({item}) => <DirectionItem direction={item} />}
          />
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  side: {paddingHorizontal: theme.screenHSpace},
  person: {paddingLeft: theme.screenHSpace},
  bell: {top: rem(6)},
  bellButton: {paddingLeft: rem(10), paddingRight: theme.screenHSpace},
  failure: {paddingVertical: rem(24)},
})
