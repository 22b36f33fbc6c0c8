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
import {DataLoadingError} from './DataLoadingError'
import type {RefreshControlProps} from './RefreshControl.types'
import {VirtualizedScrollView} from './VirtualizedScrollView'

export type ElementOrComponent = ReactElement | ComponentType | null

export interface ContentStateProps {
  children?: ReactNode
  /** It isn't known yet whether there is anything. */
  isLoading?: boolean
  isEmpty?: boolean
  /** True whenever there is an `error`, unless told otherwise. */
  hasError?: boolean
  /** What was thrown: its message becomes the error text. */
  error?: unknown
  /** Reads again after a failure. Its button shows progress until what it returns has ended. */
  onRetry?: () => unknown
  emptyText?: string
  errorText?: string
  refreshControl?: ReactElement<RefreshControlProps>
  /** Stands above the empty text. */
  HeaderComponent?: ElementOrComponent
  /** Stands in place of the empty text. */
  EmptyComponent?: ElementOrComponent
  /** The style of the loading view. */
  style?: StyleProp<ViewStyle>
}

/** The content, or what the user sees while there is none: loading, a failure, nothing found. */
export function ContentState({
  children,
  isLoading = false,
  isEmpty = false,
  error,
  hasError = !!error,
  onRetry,
  emptyText,
  errorText,
  refreshControl,
  HeaderComponent,
  EmptyComponent,
  style,
}: ContentStateProps) {
  const {t} = useTranslation()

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
      contentContainerStyle={[styles.placeholder, hasError && styles.failure]}
    >
      {hasError ? (
        <Failure error={error} text={errorText} onRetry={onRetry} />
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

interface FailureProps {
  error?: unknown
  text?: string
  onRetry?: () => unknown
}

/** What went wrong, with a way to try again where there is one. */
export function Failure({error, text, onRetry}: FailureProps) {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()
  const message = text ?? (error ? getErrorMessage(error) : undefined)

  if (onRetry) return <DataLoadingError text={message} onRetry={onRetry} />
  return (
    <AppText align="center" role="alert" style={styles.failureText}>
      {message ?? t('contentState.error')}
    </AppText>
  )
}

interface EmptyContentProps {
  text: string
  EmptyComponent?: ElementOrComponent
}

export const EmptyContent = ({text, EmptyComponent}: EmptyContentProps) =>
  toElement(EmptyComponent) ?? <AppText align="center">{text}</AppText>

/** What may be given as an element or as the component to make it of. */
export const toElement = (given?: ElementOrComponent) =>
  given && !isValidElement(given) ? createElement(given) : given

const styles = StyleSheet.create({
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: rem(35)},
  placeholder: {flexGrow: 1, padding: rem(35)},
  // The text and the button have margins of their own.
  failure: {paddingHorizontal: 0},
  failureText: {paddingHorizontal: rem(32)},
})
