import {useClinicFilials} from '@/api'
import {ContentState} from '@/components'
import {useRoute} from '@/scenes'
import {ClinicsMap} from './ClinicsMap'

/** The clinics that the former screen is about. It is put over that screen, to which Back returns. */
export const ClinicMapScreen = () => (
  <ClinicsMap clinics={useRoute<'ClinicsMap'>().params.clinics} />
)

/** All clinics. */
export function ClinicsOnMapScreen() {
  const {data, error, isLoading, refetch} = useClinicFilials()
  return (
    <ContentState isLoading={isLoading} error={data ? undefined : error} onRetry={refetch}>
      <ClinicsMap clinics={data ?? []} />
    </ContentState>
  )
}
