import {useMemo} from 'react'
import {emptyMedCardSvg, statusSuccessSvg} from '@/assets/illustrations'
import {useTranslation} from '@/i18n'
import type {StatusScreenParams} from '@/scenes'

/** For the end of something that went well; its texts are the caller's. */
export function useStatusScreenPresetSuccess(): StatusScreenParams {
  const {t} = useTranslation()
  return useMemo(
    () => ({
      title: '',
      headerShown: true,
      imageSvg: statusSuccessSvg,
      subTitle: '',
      gotoButtonText: t('common.gotIt'),
    }),
    [t],
  )
}

/** @spare For patients who haven't been to the clinic yet. */
export function useStatusScreenPresetEmptyMedCard(): StatusScreenParams {
  const {t} = useTranslation()
  return useMemo(
    () => ({
      title: t('MedCard.notCreated.title'),
      headerShown: true,
      imageSvg: emptyMedCardSvg,
      subTitle: t('MedCard.notCreated.subTitle'),
      text: t('MedCard.notCreated.text'),
      gotoButtonText: t('MedCard.notCreated.button'),
      gotoScreen: 'Clinics',
      gotoAndClearNavigation: true,
    }),
    [t],
  )
}
