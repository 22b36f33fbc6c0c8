/*
 * Shows the clinic that the app is set to and lets the patient pick another from a sheet. A choice
 * closes the sheet and hands the clinic's code to `switchClinic`, which does the actual move.
 * Without a connection the choice is narrowed to clinics whose tokens are stored on the phone.
 * Whether there is a connection is decided by the phone's report or, failing that, by an answer
 * from the server.
 */
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {fetchClient} from '@/api'
import {ContentList, Image, ModalSheet, RectButton, useModal} from '@/components'
import {useInternetConnectionInfo} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppCodesItem} from '@/screens/common'
import {getCredentialsTokens} from '@/storage/session'
import {type DevSetting, useDevSettings} from '@/store'
import {
  AppText,
  borderRadius,
  createStylesHook,
  getCardBackground,
  rem,
  TavIcon,
  theme,
} from '@/theme'
import {showFlashMessage} from '@/utils/flashMessage'
import {switchClinic} from './ClinicSwitchDialog'
import {toOneLine} from './toOneLine'

/** With several clinics in one app: which one it shows, and the way to the others. */
export function AppCodesPicker() {
  // The check is made here so that `Picker` can rely on a selected clinic being there.
  const {items, selectedDevSetting} = useDevSettings()
  return items.length > 1 && selectedDevSetting ? (
    <Picker items={items} selected={selectedDevSetting} />
  ) : null
}

interface PickerProps {
  items: DevSetting[]
  selected: DevSetting
}

function Picker({items, selected}: PickerProps) {
  const styles = useStyles()
  const {modalId, showModal, closeModal} = useModal()

  return (
    <>
      <View style={styles.card}>
        <RectButton onPress={showModal} style={styles.row}>
          <Image source={selected.appCode.image} contentFit="cover" style={styles.logo} />
          <AppText type="h4" style={styles.name}>
            {toOneLine(selected.appCode.name)}
          </AppText>
          <TavIcon name="arrowDownSharp" style={styles.arrow} />
        </RectButton>
      </View>
      <ModalSheet id={modalId}>
        <Choice items={items} selected={selected} onClose={closeModal} />
      </ModalSheet>
    </>
  )
}

/** Rendered only while its sheet is open. */
function Choice({items, selected, onClose}: PickerProps & {onClose: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const canOpen = useCanOpen(items)

  const choose = ({appCode: {code}}: DevSetting) => {
    // The selected clinic passes even when it can't be opened, since tapping it merely closes the
    // sheet. For a barred one the sheet stays open, so another can be tried.
    if (!canOpen(code) && code !== selected.appCode.code) {
      showFlashMessage({text: t('offline.switchBranchOffline'), kind: 'warning'})
      return
    }
    // The sheet goes first, because the switch brings up a dialog over the whole app.
    onClose()
    if (code !== selected.appCode.code) switchClinic(code)
  }

  return (
    <View style={styles.sheet}>
      <AppText type="h2" align="center" role="heading">
        {t('AppCodesPicker.title')}
      </AppText>
      <ContentList
        isPartOfPage
        items={items}
        keyExtractor={({appCode}) => appCode.code}
        gap={rem(12)}
        renderItem={({item}) => {
          // Follows the same rule as `choose`: the selected clinic is never shown as disabled.
          const isSelected = item.appCode.code === selected.appCode.code
          return (
            <AppCodesItem
              devSetting={item}
              isSelected={isSelected}
              isDisabled={!isSelected && !canOpen(item.appCode.code)}
              onPress={choose}
            />
          )
        }}
      />
    </View>
  )
}

/** Without a connection, only clinics can be opened in which the patient is signed in already. */
function useCanOpen(items: DevSetting[]) {
  const isOnline = useIsClinicThere()
  // Empty until the storage has been read, so for that moment every other clinic is barred when
  // offline.
  const [storedCodes, setStoredCodes] = useState<string[]>([])

  useEffect(() => {
    let isMounted = true
    const findStoredCodes = async () => {
      const codes = items.map(({appCode}) => appCode.code)
      // `Promise.all` keeps the order, so `pairs[index]` belongs to `codes[index]`. If the first
      // of two clinics has both tokens and the second only an `authToken`, just the first code is
      // kept. One failed read rejects them all and leaves the former list in place.
      const pairs = await Promise.all(codes.map(code => getCredentialsTokens(code)))
      const isStored = (_code: string, index: number) =>
        !!pairs[index]?.authToken && !!pairs[index]?.refreshToken
      // An answer that comes after unmounting, or after the items have changed, is dropped.
      if (isMounted) setStoredCodes(codes.filter(isStored))
    }
    findStoredCodes().catch(() => {})
    return () => {
      isMounted = false
    }
  }, [items])

  return (code: string) => isOnline || storedCodes.includes(code)
}

/** With some VPNs the phone wrongly reports no connection. So the clinic is asked before that is believed. */
function useIsClinicThere() {
  const {isConnectedToInternet} = useInternetConnectionInfo()
  const [hasAnswered, setHasAnswered] = useState(false)

  useEffect(() => {
    if (isConnectedToInternet) return
    let isWanted = true
    // Any response that resolves counts as an answer, whatever it contains. A rejection leaves the
    // state at false.
    fetchClient.GET('/appInfo').then(
      () => setHasAnswered(isWanted),
      () => {},
    )
    return () => {
      // A late answer then stores false instead of true. Resetting the state as well means that
      // the next loss of connection has to be checked anew.
      isWanted = false
      setHasAnswered(false)
    }
  }, [isConnectedToInternet])

  return isConnectedToInternet || hasAnswered
}

const useStyles = createStylesHook(colors => ({
  card: {
    marginHorizontal: theme.screenHSpace,
    marginVertical: rem(12),
    borderRadius: borderRadius.card,
    ...getCardBackground(colors),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(8),
    borderRadius: borderRadius.card,
  },
  logo: {
    width: rem(40),
    height: rem(40),
    borderRadius: borderRadius.card,
    borderWidth: 1,
    borderColor: colors.lightGrey,
  },
  name: {flex: 1, fontSize: rem(14)},
  arrow: {marginRight: rem(8), fontSize: rem(12), color: colors.black},
  sheet: {gap: rem(16), paddingHorizontal: theme.screenHSpace, paddingBottom: rem(16)},
}))
