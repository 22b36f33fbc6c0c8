import {useTranslation} from '@/i18n'

export function useGenderPickerItems() {
  const {t} = useTranslation()
  return (['M', 'F'] as const).map(id => ({id, name: t(`EditProfile.gender.${id}`)}))
}

export function useYesNoPickerItems() {
  const {t} = useTranslation()
  return (['yes', 'no'] as const).map(id => ({id, name: t(`common.${id}`)}))
}
