import {useEffect, useEffectEvent, useState} from 'react'
import {ScrollView, useWindowDimensions, View} from 'react-native'
import {$api, STALE_TIME, useGetErrorMessage} from '@/api'
import type {AgreementType} from '@/api/schema'
import {ContentState, GradientButton, ModalSheet, PdfPage, useModal, WebPage} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, rem, theme, useCommonStyles} from '@/theme'
import {isPdfAddress, isWebAddress} from '@/utils/validators'

interface AgreementPreviewProps {
  /** The sheet is open as long as there is one. */
  agreement?: AgreementType
  onClose: () => void
  onApplyAgreement: () => void
}

/** Lets the patient read an agreement and accept it. */
export function AgreementPreview({agreement, onClose, onApplyAgreement}: AgreementPreviewProps) {
  const {t} = useTranslation()
  const {contentHorizontalPadding} = useCommonStyles()
  const {modalId, showModal, closeModal} = useModal({onClose})
  // The text stays while the sheet slides away.
  const [shown, setShown] = useState(agreement)
  if (agreement && agreement !== shown) setShown(agreement)

  const follow = useEffectEvent(() => (agreement ? showModal() : closeModal()))
  useEffect(() => follow(), [agreement])

  const apply = () => {
    closeModal()
    onApplyAgreement()
  }

  return (
    <ModalSheet id={modalId}>
      <View style={contentHorizontalPadding}>
        {shown && <AgreementContent agreement={shown} />}
        <GradientButton onPress={apply} style={{marginVertical: rem(16)}}>
          {t('acceptAgreement')}
        </GradientButton>
      </View>
    </ModalSheet>
  )
}

function AgreementContent({agreement}: {agreement: AgreementType}) {
  const {height} = useWindowDimensions()
  const {url, agreementType, description = ''} = agreement
  if (!url || !isWebAddress(url)) return <AgreementText agreementType={agreementType} />
  return (
    <View style={{height: 0.6 * height, marginHorizontal: -theme.screenHSpace}}>
      {isPdfAddress(url) ? (
        <PdfPage address={url} />
      ) : (
        <WebPage source={{address: url}} title={description} />
      )}
    </View>
  )
}

function AgreementText({agreementType = 0}: {agreementType?: number}) {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()
  const {height} = useWindowDimensions()
  const {data, error, isLoading} = $api.useQuery(
    'get',
    '/agreementText',
    {params: {query: {agreementType, platform: 'android'}}},
    {
      staleTime: STALE_TIME.REFERENCE_DATA,
      enabled: agreementType !== 0,
    },
  )

  return (
    <ContentState
      isLoading={isLoading}
      hasError={!!error}
      errorText={getErrorMessage(error) ?? t('errors.error')}
    >
      <ScrollView nestedScrollEnabled style={{maxHeight: 0.6 * height}}>
        <AppText>{data?.text}</AppText>
      </ScrollView>
    </ContentState>
  )
}
