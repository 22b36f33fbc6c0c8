/*
 * Builds the brand's configuration once, on import, from three layers: the base below, the
 * product's defaults and the brand's own, each laid over the one before. A clinic address that
 * can't be parsed throws here, before anything can read the configuration.
 */
import {brandLayer, finalLayer} from '@brand/config'
import type {BrandConfig, BrandLayerConfig} from './brand.types'
import {pointAtClinic} from './clinicAddress'
import {mergeLayers} from './mergeLayers'
import {productDefaultsConfig} from './productDefaults'

/**
 * Redirected before the merge, so that the replaced protocol, domain and captcha addresses win
 * over the product's.
 */
export const brandLayerConfig: BrandLayerConfig = {
  ...brandLayer,
  api: pointAtClinic(brandLayer.api),
}

const baseConfig = {
  appIdentifier: process.env.EXPO_PUBLIC_APP_IDENTIFIER as string,
  clinic_info: {
    initial_tab: 'contacts',
    available_tabs: ['contacts', 'doctors', 'photos'],
    tabs_with_visit_button: ['contacts', 'photos'],
    custom_header_background: false,
  },
  home: {content_positions: {0: 'specs', 1: 'promos'}},
  new_visit: {show_background_image: true},
  clinics: {show_rating: true},
  default_language: 'ru',
  page_size: 20,
  clinic_phone: '+74950000000',
  clinic_email: 'clinic@vistule.example',
  custom_payment_web_props: null,
}

function assemble(): BrandConfig {
  const merged = [productDefaultsConfig, brandLayerConfig].reduce<unknown>(
    mergeLayers,
    baseConfig,
  ) as BrandConfig
  // Read from the brand's layer because an explicit null survives the merge. With `??` a null mask
  // falls back to the product's.
  const {clinic, phone_mask, phone_pre_filled} = brandLayerConfig
  return {
    ...merged,
    clinic_phone: clinic?.phone || merged.clinic_phone,
    clinic_email: clinic?.email || merged.clinic_email,
    phone_mask: phone_mask ?? productDefaultsConfig.phone_mask,
    phone_pre_filled: phone_pre_filled ?? productDefaultsConfig.phone_pre_filled,
  }
}

/**
 * The state before `finalLayer` has been applied.
 */
export const mergedBrandConfig = assemble()

/** The one brand that this build serves. Fixed at build time. */
const brandConfig: BrandConfig = finalLayer(mergedBrandConfig)

export default brandConfig
