import {useMmkLinkedList} from '@/api'
import {useTranslation} from '@/i18n'
import {AppText} from '@/theme'

/**
 * A record that a push message names is looked for in the chosen person's card only. It may belong to
 * another member of the family.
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
