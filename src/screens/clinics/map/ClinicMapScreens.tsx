import {useClinicFilials} from '@/api'
import {ContentState} from '@/components'
import {useRoute} from '@/scenes'
import {ClinicsMap} from './ClinicsMap'

/** The clinics that the former screen is about. */
export function ClinicMapScreen() {
  const {clinics} = useRoute<'ClinicsMap'>().params
  // An open map may be given other clinics, which would be out of its sight.
  return <ClinicsMap key={clinics.map(({id}) => id).join()} clinics={clinics} />
}

/** All clinics. */
export function ClinicsOnMapScreen() {
  const {data, error, isLoading, refetch} = useClinicFilials()
  return (
    <ContentState isLoading={isLoading} error={data ? undefined : error} onRetry={refetch}>
      <ClinicsMap clinics={data ?? []} />
    </ContentState>
  )
}
