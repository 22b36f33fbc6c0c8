import {getMinAndroidBuild} from './useMinAppVersion'

test.each([
  [undefined, undefined],
  ['ios:30', undefined],
  [120, undefined],
  ['ios:30, android:120', 120],
  [' ANDROID: 120 ,ios:30', 120],
  ['android:7,android:8:9', 8],
  ['android :120, android', undefined],
  ['android:', 0],
  ['android:soon', Number.NaN],
])('%j asks for the Android build %s', (appVersionMin, build) => {
  expect(getMinAndroidBuild(appVersionMin)).toBe(build)
})
