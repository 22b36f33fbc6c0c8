import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItem,
} from '@shopify/flash-list'
import {cloneElement, Fragment, type ReactElement, type ReactNode, type Ref} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useListIndicatorStyle} from '@/hooks/useListIndicatorStyle'
import {useTranslation} from '@/i18n'
import {AppText, rem, theme, useTheme} from '@/theme'
import {Loader} from '../signs/Loader'
import {AnimatedFlashList} from './AnimatedFlashList'
import {
  ContentState,
  type ContentStateProps,
  type ElementOrComponent,
  EmptyContent,
  Failure,
  toElement,
} from './ContentState'
import {ListSeparator} from './ListSeparator'

export interface ListSection<Item> {
  title: string
  data: Item[]
}

type ListOptions<Item> = Omit<
  FlashListProps<Item | string>,
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'refreshControl'
  | 'ListEmptyComponent'
  | 'ListHeaderComponent'
>

export interface ContentListProps<Item>
  extends ListOptions<Item>,
    Pick<
      ContentStateProps,
      'hasError' | 'error' | 'errorText' | 'onRetry' | 'refreshControl' | 'EmptyComponent'
    > {
  ref?: Ref<FlashListRef<Item | string>>
  items?: Item[]
  /** Win over `items`. Their titles stay at the top while the section scrolls under them. */
  sections?: ListSection<Item>[]
  titleStyle?: StyleProp<ViewStyle>
  renderItem: ListRenderItem<Item>
  keyExtractor?: (item: Item, index: number) => string
  /**
   * No answer yet. Fills the place of an empty list; under the rows it says that more of them are
   * coming. A failure does the same: it never hides rows that were read before.
   */
  isLoading?: boolean
  /** Shapes in place of the first spinner. */
  LoadingComponent?: ReactElement
  /** The pull-to-refresh spinner shows already that data is loading. */
  isRefreshing?: boolean
  emptyListText?: string
  /** Like `EmptyComponent`, but without the space around it. */
  ListEmptyComponent?: ElementOrComponent
  ListHeaderComponent?: ElementOrComponent
  ListHeaderStyle?: StyleProp<ViewStyle>
  ListFooterStyle?: StyleProp<ViewStyle>
  withSeparators?: boolean
  /** The distance between rows, without a line in it. */
  gap?: number
  withBorderBottomOnLastItem?: boolean
  /** For a short list in a page that scrolls: it is as high as its rows, and doesn't scroll itself. */
  isPartOfPage?: boolean
  /** Takes an animated scroll handler. */
  isAnimated?: boolean
}

/** One line of text and the space around it. */
const TITLE_HEIGHT = rem(20) + 2 * rem(15)

/** A list of any length with its loading, error and empty states. */
export function ContentList<Item extends object>({
  ref,
  items,
  sections,
  titleStyle,
  renderItem,
  keyExtractor = getKey,
  isLoading = false,
  isRefreshing = false,
  LoadingComponent,
  refreshControl,
  error,
  hasError = !!error,
  errorText,
  onRetry,
  emptyListText,
  EmptyComponent,
  ListEmptyComponent,
  ListHeaderComponent,
  ListHeaderStyle,
  ListFooterStyle,
  gap,
  withSeparators: isSeparated,
  withBorderBottomOnLastItem = false,
  isPartOfPage = false,
  isAnimated = false,
  ...listOptions
}: ContentListProps<Item>) {
  const {t} = useTranslation()
  const indicatorStyle = useListIndicatorStyle()
  // The React compiler wouldn't understand this comparison as a default value above.
  const withSeparators = isSeparated ?? gap === undefined

  const entries: (Item | string)[] =
    sections?.flatMap(({title, data}) => [title, ...data]) ?? items ?? []
  const titleIndices = entries.flatMap((entry, index) => (isTitle(entry) ? index : []))
  const keys = makeUnique(
    entries.map((entry, index) =>
      isTitle(entry) ? `${entry}${index}` : keyExtractor(entry, index),
    ),
  )
  const isEmpty = entries.length === 0
  const isWaiting = isLoading && isEmpty && !isRefreshing
  const hasNothingToShow = isWaiting || (hasError && isEmpty)
  const failure = <Failure error={error} text={errorText} onRetry={onRetry} />

  // A title that sticks to the top would hide the spinner.
  const isTitleOnTop = sections !== undefined && !ListHeaderComponent
  const listRefreshControl =
    refreshControl && isTitleOnTop
      ? cloneElement(refreshControl, {progressViewOffset: TITLE_HEIGHT})
      : refreshControl

  // A header stays where it is, so that a search field in it keeps its focus.
  if (isWaiting && LoadingComponent && !ListHeaderComponent) return LoadingComponent
  if (hasNothingToShow && !ListHeaderComponent) {
    return (
      <ContentState
        isLoading={isWaiting}
        hasError
        error={error}
        errorText={errorText}
        onRetry={onRetry}
        refreshControl={refreshControl}
      />
    )
  }

  const renderEntry: ListRenderItem<Item | string> = info =>
    isTitle(info.item) ? (
      <SectionTitle title={info.item} style={titleStyle} />
    ) : (
      // The list reuses rows; a row's state must not pass to another record.
      <Fragment key={keys[info.index]}>{renderItem({...info, item: info.item})}</Fragment>
    )
  const separator = withSeparators ? <ListSeparator /> : gap ? <View style={{height: gap}} /> : null
  const emptyContent = hasNothingToShow ? (
    <View style={isWaiting ? !LoadingComponent && styles.empty : styles.emptyFailure}>
      {isWaiting ? (LoadingComponent ?? <Loader />) : failure}
    </View>
  ) : (
    (ListEmptyComponent ?? (
      <View style={styles.empty}>
        <EmptyContent text={emptyListText ?? t('emptyList')} EmptyComponent={EmptyComponent} />
      </View>
    ))
  )
  const footer = (
    <Footer
      isEmpty={isEmpty}
      isLoading={isLoading}
      failure={hasError && failure}
      withSeparator={withSeparators && withBorderBottomOnLastItem}
    />
  )

  if (isPartOfPage) {
    return (
      <View>
        {ListHeaderComponent && (
          <View style={ListHeaderStyle}>{toElement(ListHeaderComponent)}</View>
        )}
        {entries.map((item, index) => (
          <Fragment key={keys[index]}>
            {index > 0 && separator}
            {renderEntry({item, index, target: 'Cell'})}
          </Fragment>
        ))}
        {isEmpty && toElement(emptyContent)}
        <View style={ListFooterStyle}>{footer}</View>
      </View>
    )
  }

  const List = isAnimated ? AnimatedFlashList : FlashList
  return (
    <List
      ref={ref}
      data={entries}
      renderItem={renderEntry}
      keyExtractor={(_entry, index) => keys[index] ?? ''}
      getItemType={entry => (isTitle(entry) ? 'title' : 'row')}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={ListHeaderComponent}
      ListHeaderComponentStyle={ListHeaderStyle}
      ListEmptyComponent={emptyContent}
      ItemSeparatorComponent={separator && (() => separator)}
      ListFooterComponent={footer}
      ListFooterComponentStyle={ListFooterStyle}
      refreshControl={listRefreshControl}
      indicatorStyle={indicatorStyle}
      {...listOptions}
      // After a failure only the patient's press reads on, or the list would try again without end.
      onEndReached={hasError ? undefined : listOptions.onEndReached}
      stickyHeaderIndices={titleIndices}
    />
  )
}

const isTitle = (entry: unknown) => typeof entry === 'string'

function getKey(item: {id?: unknown; name?: unknown}, index: number) {
  if (item.id) return String(item.id)
  return item.name ? `${item.name}${index}` : String(index)
}

/** When the list changes while it is read, a record may come twice. With equal keys a row would be lost. */
function makeUnique(keys: string[]) {
  const seen = new Set<string>()
  return keys.map((key, index) => {
    const uniqueKey = seen.has(key) ? `${key}/${index}` : key
    seen.add(key)
    return uniqueKey
  })
}

function SectionTitle({title, style}: {title: string; style: StyleProp<ViewStyle>}) {
  const {colors} = useTheme()
  return (
    <View style={[styles.title, {backgroundColor: colors.white}, style]}>
      <AppText type="h4" role="heading">
        {title}
      </AppText>
    </View>
  )
}

interface FooterProps {
  isEmpty?: boolean
  isLoading?: boolean
  /** Why no more rows came. */
  failure?: ReactNode
  withSeparator?: boolean
}

/** What stands under the last row. */
export function Footer({
  isEmpty = false,
  isLoading = false,
  failure,
  withSeparator = false,
}: FooterProps) {
  if (isEmpty) return null
  if (isLoading) return <Loader small />
  if (failure) return <View style={styles.failure}>{failure}</View>
  return withSeparator && <ListSeparator />
}

const styles = StyleSheet.create({
  empty: {padding: rem(35)},
  emptyFailure: {paddingVertical: rem(35)},
  failure: {paddingVertical: rem(16)},
  title: {paddingHorizontal: theme.screenHSpace, paddingVertical: rem(15)},
})
