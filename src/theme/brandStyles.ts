import {brandTheme} from '@brand/styles/theme'
import type {BrandStyles} from './brandTheme.types'

export const brandStyles: BrandStyles = brandTheme.styles ?? {}
