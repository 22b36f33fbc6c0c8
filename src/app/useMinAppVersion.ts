import {useEffect, useState} from 'react'
import {useAppInfo} from '@/api'
import {device} from '@/platform/device'

const RU_STORE = 'ru.vk.store'

/** From "ios:10, android:25". A build that is no number is one that no app meets. */
export function getMinAndroidBuild(appVersionMin: unknown = ''): number | undefined {
  // A clinic may have written a bare number, which says nothing of Android.
  const builds = String(appVersionMin)
    .toLowerCase()
    .split(',')
    .map(piece => piece.trim().split(':'))
    .filter(([platform, build]) => platform === 'android' && build !== undefined)
    .map(([, build]) => Number(build))
  return builds.at(-1)
}

/** Whether the server still takes this build, and where to get a newer one. */
export function useMinAppVersion() {
  const {appInfo} = useAppInfo()
  const [installer, setInstaller] = useState('')

  useEffect(() => {
    device.getInstaller().then(setInstaller, () => {})
  }, [])

  const minBuild = getMinAndroidBuild(appInfo?.appVersionMin)
  const {linkGooglePlay, linkRuStore} = appInfo ?? {}
  return {
    isLoaded: appInfo !== undefined,
    isSupported: minBuild === undefined || Number(device.appBuildNumber) >= minBuild,
    appStoreUrl: (installer === RU_STORE && linkRuStore) || linkGooglePlay || linkRuStore,
  }
}
