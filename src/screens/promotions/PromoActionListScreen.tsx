/*
 * Lists the promotions as preview cards, one under another. An error is passed on only while there
 * is no data, so a failed refetch leaves the loaded cards on screen. The bottom inset is part of
 * the scrolled content, which lets the last card rise above it.
 */
import {usePromoActions} from '@/api'
import {ContentList} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {rem, theme, useCommonStyles} from '@/theme'
import {PromoPreviewItem} from './PromoPreviewItem'

export function PromoActionListScreen() {
  const {bottom} = useSafeAreaInsets()
  const {content} = useCommonStyles()
  const {data, isLoading, error, refetch} = usePromoActions()
  return (
    <ContentList
      items={data}
      isLoading={isLoading}
      error={data ? undefined : error}
      onRetry={refetch}
      gap={rem(16)}
      renderItem={({item}) => <PromoPreviewItem promoAction={item} />}
      showsVerticalScrollIndicator={false}
      style={content}
      contentContainerStyle={{
        paddingHorizontal: theme.screenHSpace,
        paddingTop: rem(8),
        paddingBottom: bottom + rem(8),
      }}
    />
  )
}
