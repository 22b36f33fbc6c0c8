import {useState} from 'react'
import {FormWrapper, PickerInput} from '@/components'
import {useTranslation} from '@/i18n'

interface ChooseEmailOrPhoneProps {
  /** The logins to choose from. */
  variants: string[]
  value: string
  onSubmit: (phoneOrEmail: string) => void
}

/** Asks where the code shall go. */
export function ChooseEmailOrPhone({variants, value, onSubmit}: ChooseEmailOrPhoneProps) {
  const {t} = useTranslation()
  const [chosen, setChosen] = useState(value)

  return (
    <FormWrapper title={t('ChangePassword.chooseLogin')} onSubmit={() => onSubmit(chosen)}>
      <PickerInput
        items={variants.map(login => ({id: login, name: login}))}
        value={chosen}
        onChange={login => setChosen(login ?? '')}
        isWithResetButton={false}
        accessibilityLabel={t('ChangePassword.chooseLogin')}
      />
    </FormWrapper>
  )
}
