import {useTranslation} from '@/i18n'

const UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB']

/** @spare */
export function useFormatBytes() {
  const {t} = useTranslation()

  /** "1.5 KB" */
  const formatBytes = (size: number, decimals = 2): string => {
    const power = size === 0 ? 0 : Math.floor(Math.log(size) / Math.log(1024))
    const amount = Number((size / 1024 ** power).toFixed(Math.max(decimals, 0)))
    return `${amount} ${t(`fileSizeUnits.${UNITS[power]}`)}`
  }

  return {formatBytes}
}
