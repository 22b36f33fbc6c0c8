import {
  type ComponentType,
  createElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useGetErrorMessage} from '@/api'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'
import {Loader} from '../signs/Loader'
import type {RefreshControlProps} from './RefreshControl.types'
import {VirtualizedScrollView} from './VirtualizedScrollView'

export type ElementOrComponent = ReactElement | ComponentType | null

export interface ContentStateProps {
  children?: ReactNode
  isLoading?: boolean
  isEmpty?: boolean
  hasError?: boolean
  /** What was thrown: its message becomes the error text. */
  error?: unknown
  emptyText?: string
  errorText?: string
  refreshControl?: ReactElement<RefreshControlProps>
  /** Stands above the empty text. */
  HeaderComponent?: ElementOrComponent
  /** Stands in place of the empty text. */
  EmptyComponent?: ElementOrComponent
  /** Of the loading view. */
  style?: StyleProp<ViewStyle>
}

/** The content, or what the user sees while there is none: loading, a failure, nothing found. */
export function ContentState({
  children,
  isLoading = false,
  isEmpty = false,
  hasError = false,
  error,
  emptyText,
  errorText,
  refreshControl,
  HeaderComponent,
  EmptyComponent,
  style,
}: ContentStateProps) {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()

  if (isLoading) {
    return (
      <View style={[styles.loading, style]}>
        <Loader />
      </View>
    )
  }
  if (!hasError && !isEmpty) return children

  return (
    <VirtualizedScrollView
      refreshControl={refreshControl}
      contentContainerStyle={styles.placeholder}
    >
      {hasError ? (
        <AppText align="center" role="alert">
          {errorText ?? (error ? getErrorMessage(error) : t('contentState.error'))}
        </AppText>
      ) : (
        <>
          {toElement(HeaderComponent)}
          <EmptyContent
            text={emptyText ?? t('contentState.empty')}
            EmptyComponent={EmptyComponent}
          />
        </>
      )}
    </VirtualizedScrollView>
  )
}

interface EmptyContentProps {
  text: string
  EmptyComponent?: ElementOrComponent
}

export const EmptyContent = ({text, EmptyComponent}: EmptyContentProps) =>
  toElement(EmptyComponent) ?? <AppText align="center">{text}</AppText>

const toElement = (given?: ElementOrComponent) =>
  given && !isValidElement(given) ? createElement(given) : given

const styles = StyleSheet.create({
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: rem(35)},
  placeholder: {padding: rem(35)},
})
