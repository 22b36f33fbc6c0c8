import {replaceEqualDeep} from '@tanstack/react-query'
import brandConfig from '@/config/brandConfig'
import {
  DEFAULT_CHOSEN_OWNER_MMK_ID,
  selectIsAuthorized,
  selectIsLogoutProcessing,
  selectIsPinPassed,
  selectReloginProcess,
  useAppSelector,
} from '@/store'
import {toFullName} from '@/utils/text'
import {readAnswer} from './answer'
import {useAppInfo} from './appInfo'
import {$api, fetchClient} from './client'
import {isCancelled} from './errors'
import {invalidate, queryClient, STALE_TIME} from './queryClient'
import {QueryKeys, qk} from './queryKeys'
import type {DefaultMmkId, LinkedMmk, UserInfo} from './schema'

/** Whose medical card is looked at: the account holder or somebody linked to the account. */
export interface MmkOwner {
  /** "parent" for the account holder, else the number of the linked card */
  number: string
  name: string
  /** Requests for the owner's data name the first clinic. */
  clinicIds: number[]
}

/** The account holder comes first. A card that several clinics keep is one owner. */
export function listOwners(linkedCards: LinkedMmk[], accountHolder?: UserInfo): MmkOwner[] {
  const owners = new Map<string, MmkOwner>()
  if (accountHolder) {
    owners.set(DEFAULT_CHOSEN_OWNER_MMK_ID, {
      number: DEFAULT_CHOSEN_OWNER_MMK_ID,
      name: toFullName(accountHolder),
      clinicIds: (accountHolder.mmkList ?? []).flatMap(({clinicIds = []}) => clinicIds),
    })
  }
  for (const {number, name = '', clinicId} of linkedCards) {
    const owner = owners.get(number) ?? {number, name, clinicIds: []}
    if (clinicId !== undefined) owner.clinicIds.push(Number(clinicId))
    owners.set(number, owner)
  }
  return [...owners.values()]
}

/**
 * The person whose data the app shows, and for whom it books and pays. With several people there is none until
 * the clinic has told the choice: a stand-in would be replaced while the patient already uses the screen.
 */
export function findChosenOwner(owners: MmkOwner[], choice?: DefaultMmkId | null) {
  if (choice === undefined && owners.length > 1) return undefined
  return owners.find(({number}) => number === choice?.defaultMmkId) ?? owners[0]
}

/** Names and cards stay hidden until the PIN is passed, though the cache may hold them. */
const useAreOwnersOpen = () =>
  useAppSelector(state => !!selectIsAuthorized(state) && selectIsPinPassed(state))

const noOwners: MmkOwner[] = []

/**
 * A failed read is repeated when the patient asks for it, returns to the app or is online again. If each new
 * component repeated it, a screen would change between spinner and error without end.
 */
const ACCOUNT_READ = {staleTime: STALE_TIME.USER_PROFILE, retryOnMount: false}

export function useMmkLinkedList(withAccountHolder = true) {
  const isOpen = useAreOwnersOpen()
  const isReloginInProcess = useAppSelector(state => selectReloginProcess(state).isInProcess)
  const options = {...ACCOUNT_READ, enabled: isOpen}
  const linkedCards = $api.useQuery('get', '/mmk/linkedList', {}, options)
  const accountHolder = $api.useQuery(
    'get',
    '/user/info',
    {},
    {...options, enabled: isOpen && withAccountHolder},
  )

  const isComplete = !!linkedCards.data && (!withAccountHolder || !!accountHolder.data)
  const isPending = linkedCards.isPending || (withAccountHolder && accountHolder.isPending)
  const data =
    isOpen && linkedCards.data && isComplete
      ? listOwners(linkedCards.data, withAccountHolder ? accountHolder.data : undefined)
      : noOwners

  return {
    data,
    isFetching: isReloginInProcess || (isOpen && isPending),
    isLoading: linkedCards.isLoading || accountHolder.isLoading,
    error: linkedCards.error ?? accountHolder.error,
    refetch: async () => {
      if (!isOpen) return
      await Promise.all([linkedCards.refetch(), withAccountHolder && accountHolder.refetch()])
    },
  }
}

/** The chosen owner, or the one with the given number, if there is one. */
export function useChosenOwner(number?: string) {
  const isOpen = useAreOwnersOpen()
  const owners = useMmkLinkedList()
  const chosen = $api.useQuery('get', '/user/defaultMmkId', {}, {...ACCOUNT_READ, enabled: isOpen})

  const data =
    number === undefined
      ? findChosenOwner(owners.data, chosen.data)
      : owners.data.find(owner => owner.number === number)
  const isFetching = !data && (owners.isFetching || (isOpen && chosen.isPending))

  return {
    data,
    /** Known also when the owners can't be read. */
    number: data?.number ?? (isOpen ? chosen.data?.defaultMmkId : undefined),
    isFetching,
    isLoading: owners.isLoading || chosen.isLoading,
    /** Why there is nobody. */
    error: data || isFetching ? undefined : (owners.error ?? chosen.error),
    refetch: () => Promise.all([owners.refetch(), isOpen && chosen.refetch()]),
  }
}

/** The personal data of the chosen owner, or of the card with the given number. */
export function useUserInfo(mmkId?: string) {
  const {appInfo} = useAppInfo()
  const chosenOwner = useChosenOwner()
  const canRead = useAppSelector(
    state => !!selectIsAuthorized(state) && !selectIsLogoutProcessing(state),
  )
  const cardId = (mmkId ?? chosenOwner.number) || undefined
  const {data, isLoading} = $api.useQuery(
    'get',
    '/user/info',
    {params: {query: {mmkId: cardId}}},
    // Without a number the clinic would answer with the account holder's record.
    {staleTime: STALE_TIME.USER_PROFILE, enabled: canRead && !!cardId},
  )
  const isMedCardCreated = !!data?.mmkList?.length

  return {
    mmkId: cardId,
    isParent: cardId === DEFAULT_CHOSEN_OWNER_MMK_ID,
    userInfo: data,
    isLoading,
    isLoaded: !!data,
    isMedCardCreated,
    isTelemedAvailable:
      brandConfig.abilities.is_telemed_available && !!appInfo?.showFilterOnline && isMedCardCreated,
  }
}

type Choice = DefaultMmkId & {
  /** whom the patient has asked for last, as long as the clinic may have stored nobody since */
  wish?: string
  /** whom the clinic goes on naming until then */
  former?: string
}

const CHOICE_KEY = [...qk.defaultMmkId, {}]

queryClient.setQueryDefaults(qk.defaultMmkId, {
  // The patient has named somebody else than the former person, and would book for the wrong one.
  structuralSharing: (held, told) => {
    const {defaultMmkId, wish, former} = Object(held) as Choice
    const named = (Object(told) as Choice).defaultMmkId
    const isStored = named === defaultMmkId || named === wish || (former && named !== former)
    return replaceEqualDeep(held, !wish || isStored ? told : {...(held as Choice), former: named})
  },
})

const showOwner = (number: string) =>
  queryClient.setQueryData<Choice>(CHOICE_KEY, {defaultMmkId: number})

/** For a clinic that can't say who was chosen: the patient's own answer holds, since each request names its person. */
export const holdOwner = (number: string) =>
  queryClient.setQueryData<Choice>(CHOICE_KEY, {defaultMmkId: number, wish: number})

const noteWish = (number: string) =>
  queryClient.setQueryData<Choice>(CHOICE_KEY, held =>
    held?.wish ? {...held, wish: number} : undefined,
  )

/** Only the latest wish counts: one swipe over three people sends no more than two choices. */
let wantedOwner: MmkOwner | undefined
let choosing: Promise<void> | undefined
const VISITS_FIRST = 2000

async function sendWishes() {
  while (wantedOwner) {
    const {number: mmkId, clinicIds} = wantedOwner
    wantedOwner = undefined
    noteWish(mmkId)
    try {
      await readAnswer(
        fetchClient.POST('/user/defaultMmkId', {body: {mmkId, clinicId: clinicIds[0] ?? 0}}),
      )
      // Who was only passed on the way isn't shown: the cards would jump back there.
      if (wantedOwner) continue
      // At once: until it is read again, lists would still be asked for under the former owner.
      showOwner(mmkId)
    } catch (failure) {
      // A sign-out gives it up. The next wish would then go out for the next patient.
      if (isCancelled(failure)) throw failure
      if (wantedOwner) continue
      // The clinic may have taken an earlier choice, or this one, and its answer got lost.
      invalidate(QueryKeys.userProfile)
      throw failure
    }
  }
  // Read again, or a read that was under way would bring the former person back.
  queryClient.invalidateQueries({queryKey: qk.defaultMmkId})
  // Names and photos haven't changed, and would delay the new person's visits on a slow connection.
  setTimeout(() => invalidate(QueryKeys.userProfile), VISITS_FIRST)
}

/** Makes somebody of the account the one whose visits, records and invoices the whole app shows. */
export function chooseOwner(owner: MmkOwner) {
  wantedOwner = owner
  choosing ??= sendWishes().finally(() => {
    choosing = undefined
    wantedOwner = undefined
  })
  return choosing
}

/** True for the account holder, whose own data can be changed. */
export const isOwnerParent = (number?: string) => !number || number === DEFAULT_CHOSEN_OWNER_MMK_ID
