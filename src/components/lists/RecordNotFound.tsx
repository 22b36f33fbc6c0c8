import {useMmkLinkedList} from '@/api'
import {useTranslation} from '@/i18n'
import {AppText} from '@/theme'

/**
 * For what is looked for in the chosen person's card alone. A message doesn't tell whom of the family
 * it is about.
 */
export function RecordNotFound() {
  const {t} = useTranslation()
  const {data: family} = useMmkLinkedList()
  return (
    <AppText align="center">
      {t('contentState.empty')}
      {family.length > 1 && ` ${t('contentState.emptyInCard')}`}
    </AppText>
  )
}
