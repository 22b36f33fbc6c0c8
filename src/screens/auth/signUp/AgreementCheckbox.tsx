import {useState} from 'react'
import {type Control, useController} from 'react-hook-form'
import type {StyleProp, ViewStyle} from 'react-native'
import type {AgreementType} from '@/api/schema'
import {CheckBox} from '@/components'
import {AppText, useTheme} from '@/theme'
import {openAddress} from '@/utils/openAddress'
import {isUnencrypted} from '@/utils/validators'
import {AgreementPreview} from './AgreementPreview'
import type {LoginFormValues} from './PhoneOrEmailForm'

interface AgreementCheckboxProps {
  control: Control<LoginFormValues>
  /** At least one. They are accepted together. */
  agreements: AgreementType[]
  isRequired?: boolean
  style?: StyleProp<ViewStyle>
}

export function AgreementCheckbox({
  control,
  agreements,
  isRequired = false,
  style,
}: AgreementCheckboxProps) {
  const {colors} = useTheme()
  const [previewed, setPreviewed] = useState<AgreementType>()
  const {field: accepted} = useController({control, name: 'acceptedAgreements'})
  const {field: box, fieldState} = useController({
    control,
    name: `agreement_${agreements[0]?.agreementId ?? 0}`,
    rules: {validate: isChecked => !isRequired || isChecked === true},
  })

  const accept = (isAccepted: boolean) => {
    const ownIds = agreements.map(({agreementId}) => agreementId)
    const others = accepted.value.filter(({agreementId}) => !ownIds.includes(agreementId))
    box.onChange(isAccepted)
    accepted.onChange(isAccepted ? [...others, ...agreements] : others)
  }

  /** The app's preview has a button to accept. After reading in the phone's browser, the patient checks the box. */
  const read = (agreement: AgreementType) => {
    if (agreement.url && isUnencrypted(agreement.url)) openAddress(agreement.url)
    else setPreviewed(agreement)
  }

  return (
    <>
      <CheckBox
        value={box.value === true}
        onValueChange={accept}
        color={fieldState.invalid ? colors.redBrick : undefined}
        style={style}
      >
        <AppText>
          {agreements.map(agreement => (
            <AppText key={agreement.agreementId}>
              {agreement.prefix}
              {!!agreement.description && (
                <AppText
                  accessibilityRole="link"
                  onPress={() => read(agreement)}
                  style={{color: colors.basedBlue}}
                >
                  {agreement.description}
                </AppText>
              )}
              {agreement.suffix}
            </AppText>
          ))}
        </AppText>
      </CheckBox>
      <AgreementPreview
        agreement={previewed}
        onClose={() => setPreviewed(undefined)}
        onApplyAgreement={() => accept(true)}
      />
    </>
  )
}
