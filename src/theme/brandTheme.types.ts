import type {TextStyle, ViewStyle} from 'react-native'

type TextTypeName = 'h1' | 'h2' | 'h3' | 'h4' | 'h4_soft' | 'body' | 'bodySecondary' | 'caption'

type FontName = 'bold' | 'demiBold' | 'medium' | 'regular' | 'body' | 'bodySecondary' | 'caption'

type RadiusName = 'small' | 'medium' | 'card' | 'button' | 'modal' | 'round'

/** Style entries that are laid over those of single widgets, by widget. */
export interface BrandStyles {
  gradientButton?: {container?: ViewStyle; disabled?: ViewStyle}
  timeSlot?: ViewStyle
  searchInput?: {container?: ViewStyle; inputSearch?: TextStyle}
  clinicTab?: {
    container?: ViewStyle
    title?: TextStyle
    containerSelected?: ViewStyle
    titleSelected?: TextStyle
  }
  tabs?: {container?: ViewStyle; title?: TextStyle; selectedTabContainer?: ViewStyle}
  remindersIcon?: {dot?: ViewStyle}
  visitEventItem?: {payButton?: ViewStyle; notPaidContainer?: ViewStyle}
  eventItem?: {container?: ViewStyle}
  buttonGroup?: {item?: {title?: TextStyle}}
  notification?: {
    container?: ViewStyle
    iconContainer?: ViewStyle
    compact?: {container?: ViewStyle; iconContainer?: ViewStyle}
  }
  home?: {promo?: ViewStyle}
  fastDecisions?: {container?: ViewStyle}
  Profile?: {header?: ViewStyle; owners?: ViewStyle}
}

/** What a brand may change of the theme. Whatever it leaves out is the product's. */
export interface BrandTheme {
  fonts?: Partial<Record<FontName, string>>
  borderRadius?: Partial<Record<RadiusName, number>>
  textTypes?: Partial<Record<TextTypeName, TextStyle>>
  reviewPanel?: ViewStyle
  styles?: BrandStyles
}
