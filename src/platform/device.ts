/*
 * Reads the details of phone and app once, as the module loads, so they are plain values
 * afterwards. User agent and installer stay functions, because their answers come as promises.
 */
import DeviceInfo from 'react-native-device-info'
import type {Device} from './device.types'

export const device: Device = {
  brand: DeviceInfo.getBrand(),
  model: DeviceInfo.getModel(),
  systemName: DeviceInfo.getSystemName(),
  systemVersion: DeviceInfo.getSystemVersion(),
  appName: DeviceInfo.getApplicationName(),
  appVersion: DeviceInfo.getVersion(),
  appReadableVersion: DeviceInfo.getReadableVersion(),
  appBuildNumber: DeviceInfo.getBuildNumber(),
  appBundle: DeviceInfo.getBundleId(),
  isTablet: DeviceInfo.isTablet(),
  getUserAgent: DeviceInfo.getUserAgent,
  getInstaller: DeviceInfo.getInstallerPackageName,
}
