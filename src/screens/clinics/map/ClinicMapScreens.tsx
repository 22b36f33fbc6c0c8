import {useClinicFilials} from '@/api'
import {ContentState} from '@/components'
import {useRoute} from '@/scenes'
import {ClinicsMap} from './ClinicsMap'

/** A map of the clinics that the screen below it is about. */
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
