/*
 * Decides which map can be shown and then puts the clinics on it as markers. The checks run in
 * order: the app info, the kind of map, whether that kind is ready, and for some servers whether
 * one more map is allowed. If one of them says no, MapTryLater takes the map's place. Markers then
 * links the map to a sheet through the id of the selected clinic.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAppInfo, useMapAllowance} from '@/api'
import type {ClinicFilial} from '@/api/schema'
import {ContentState, Loader, ModalSheet, useModal} from '@/components'
import {useTranslation} from '@/i18n'
import {mapKit} from '@/primitives/mapKit'
import {MapSurface} from '@/primitives/mapSurface'
import type {MapKind} from '@/primitives/mapSurface.types'
import {useNavigation} from '@/scenes'
import {getIsYandexMapsInitialized} from '@/storage/deviceFlags'
import {AppText, rem, theme, useCommonStyles, useTheme} from '@/theme'
import {ClinicCard} from './ClinicCard'
import {extractClinicCoordinates, getInitialRegion, spreadOut} from './coordinates'
import {MapTryLater} from './MapTryLater'

interface ClinicsMapProps {
  clinics: ClinicFilial[]
}

/** Clinics on the map of the service that the clinic's server has chosen. */
export function ClinicsMap({clinics}: ClinicsMapProps) {
  const {appInfo, error, reload} = useAppInfo()
  // The function itself is passed to useState, so the flag is read once, on mount, and an open map
  // does not change if the flag does.
  const [isYandexReady] = useState(getIsYandexMapsInitialized)

  // Without app info there is no telling which map to use. This counts as loading until an error
  // is known, and retrying asks for the info again.
  if (!appInfo) {
    return <ContentState isLoading={!error} hasError errorText={error} onRetry={reload} />
  }
  // Any value other than "google" leads on to Yandex.
  if (appInfo.mapsType === 'google') {
    return mapKit.hasGoogleMaps ? <Markers kind="google" clinics={clinics} /> : <MapTryLater />
  }
  // Checked before the limit, so that no allowance is asked for a map that could not be shown
  // anyway.
  if (!isYandexReady) return <MapTryLater />
  return appInfo.sendReqMapLimit ? (
    <MapWithLimits clinics={clinics} />
  ) : (
    <Markers kind="yandex" clinics={clinics} />
  )
}

/** The clinic pays for each map that is shown, and its server may allow no more for today. */
function MapWithLimits({clinics}: ClinicsMapProps) {
  // The hook sits in a component of its own because hooks cannot be called conditionally; this way
  // the allowance is asked for only when the app info demands it.
  const {isAllowed, isFetching} = useMapAllowance()
  // Waits for any fetch, not just the first, so an earlier answer is not relied on while a new one
  // is under way. Afterwards a missing answer counts as a no.
  if (isFetching) return <Loader fill />
  return isAllowed ? <Markers kind="yandex" clinics={clinics} /> : <MapTryLater />
}

function Markers({kind, clinics}: ClinicsMapProps & {kind: MapKind}) {
  const {t} = useTranslation()
  const {fill} = useCommonStyles()
  const {colors, isDark} = useTheme()
  const navigation = useNavigation()
  const [selectedId, setSelectedId] = useState<number>()
  const [areStreetsMissing, setAreStreetsMissing] = useState(false)
  // Closing the sheet clears the selection, and the card inside goes with it.
  const {modalId, showModal, closeModal} = useModal({onClose: () => setSelectedId(undefined)})
  // Only the id is kept in state, so the card shows the clinic as it is in the current list. If
  // the clinic is no longer there, the sheet has no content.
  const selected = clinics.find(({id}) => id === selectedId)

  // Clinics without coordinates are dropped: of three clinics with one lacking a point, two
  // markers remain. Each marker carries the clinic's id, which is what a press on it hands back.
  const markers = spreadOut(
    clinics.flatMap(clinic => {
      const point = extractClinicCoordinates(clinic)
      return point ? {...point, id: clinic.id, title: clinic.title ?? ''} : []
    }),
  )

  return (
    <View style={fill}>
      <MapSurface
        kind={kind}
        markers={markers}
        region={getInitialRegion(markers)}
        isDark={isDark}
        color={colors.basedBlue}
        onMapPress={closeModal}
        onMarkerPress={id => {
          // The sheet is mounted all the time and gets its content from the selection, so a press
          // both sets the id and shows the sheet.
          setSelectedId(id)
          showModal()
        }}
        onStreetsMissing={() => setAreStreetsMissing(true)}
        fallback={<Loader fill />}
        renderFailure={() => <MapTryLater />}
      />
      {areStreetsMissing && (
        <View style={[styles.notice, {backgroundColor: colors.white}]}>
          <AppText type="caption" align="center">
            {t('ClinicsMap.streetsMissing')}
          </AppText>
        </View>
      )}
      <ModalSheet id={modalId}>
        {selected && (
          <ClinicCard
            clinic={selected}
            onSpecsPress={() => {
              // The sheet closes before the move, so that the map is found without it on the way
              // back.
              closeModal()
              navigation.push('Specs', {clinic: selected})
            }}
          />
        )}
      </ModalSheet>
    </View>
  )
}

/**
 * The notice lies over the map and takes no touches, so the map can still be moved beneath it.
 */
const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    top: rem(12),
    alignSelf: 'center',
    maxWidth: '90%',
    paddingHorizontal: theme.screenHSpace,
    paddingVertical: rem(8),
    borderRadius: rem(16),
    pointerEvents: 'none',
  },
})
