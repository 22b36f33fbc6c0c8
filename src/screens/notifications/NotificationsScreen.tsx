import type {ListRenderItem} from '@shopify/flash-list'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {
  useChosenOwner,
  useGetErrorMessage,
  useMarkAllAsRead,
  useNotificationsCount,
  useNotificationsInfinite,
} from '@/api'
import type {NotificationItem} from '@/api/schema'
import {BorderlessButton, ContentList, Loader, SearchInput, usePagedList} from '@/components'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {useNavigation} from '@/scenes'
import {ButtonGroup} from '@/screens/medcard'
import {rem, TavIcon, theme, useTheme} from '@/theme'
import {showFlashMessage} from '@/utils/flashMessage'
import {showAlert} from '@/utils/showAlert'
import {Notification} from './Notification'
import {useGroups} from './useGroups'

/** All that the clinic has told the chosen patient. */
export function NotificationsScreen() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const owner = useChosenOwner()
  const [searchValue, setSearchValue] = useState('')
  const {groups, groupId, types, setGroupId} = useGroups()
  const mmkId = owner.data?.number || undefined
  const notifications = useNotificationsInfinite(
    {mmkId, readState: 'All', typeFilter: types, searchValue},
    {initialCount: 10, enabled: !!owner.data},
  )
  const {items, listProps} = usePagedList(notifications, {
    isWaiting: owner.isFetching,
    waitingError: owner.error,
    onRetryWaiting: owner.refetch,
  })

  useEffect(() => {
    navigation.setOptions({headerRight: () => <ReadAllButton />})
  }, [navigation])

  return (
    <View style={styles.screen}>
      <View style={styles.margins}>
        <SearchInput
          debounced
          placeholder={t('Notifications.search')}
          value={searchValue}
          onChangeText={setSearchValue}
        />
      </View>
      <ButtonGroup
        items={groups}
        activeItemId={groupId}
        onSelect={setGroupId}
        contentContainerStyle={styles.margins}
      />
      <ContentList
        // Each group begins at its top.
        key={JSON.stringify([groupId, searchValue, mmkId])}
        {...listProps}
        items={items}
        renderItem={renderNotification}
        gap={rem(10)}
        emptyListText={t('Notifications.emptyListText')}
        contentContainerStyle={styles.list}
      />
    </View>
  )
}

const renderNotification: ListRenderItem<NotificationItem> = ({item}) => (
  <Notification notification={item} />
)

function ReadAllButton() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const {getErrorMessage} = useGetErrorMessage()
  const {markAllAsRead, isPending} = useMarkAllAsRead()
  const owner = useChosenOwner().data
  const {count} = useNotificationsCount({
    mmkId: owner?.number || undefined,
    clinicId: owner?.clinicIds[0],
    enabled: !!owner,
  })
  if (isPending) return <Loader bare small />
  if (!owner || count === 0) return null

  const markAll = async () => {
    try {
      await markAllAsRead(owner.number)
      showFlashMessage({text: t('Notifications.readAllSuccess'), kind: 'success'})
    } catch (error) {
      showFlashMessage({text: getErrorMessage(error) ?? t('errors.error'), kind: 'danger'})
    }
  }
  const ask = () =>
    showAlert(
      t('Notifications.readAllConfirm'),
      '',
      [
        {text: t('common.confirm'), onPress: markAll},
        {text: t('common.cancel'), style: 'cancel'},
      ],
      {cancelable: true},
    )
  return (
    <BorderlessButton
      accessibilityLabel={t('Notifications.readAllConfirm')}
      onPress={ask}
      style={reach(rem(10))}
    >
      <TavIcon name="message-check" size={rem(22)} color={colors.basedBlue} />
    </BorderlessButton>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, gap: rem(16), paddingTop: rem(16)},
  margins: {paddingHorizontal: theme.screenHSpace},
  list: {paddingHorizontal: theme.screenHSpace, paddingBottom: rem(16)},
})
