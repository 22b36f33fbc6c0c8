/*
 * Loads one person's record and lets it be edited and saved from a button in the navigation
 * header. The screen waits for the chosen owner, reads that owner's record, and then mounts an
 * editor that holds the typed form beside the original it started from. Saving sends the
 * difference between the two, then the held photo, and both outcomes together decide whether a
 * success message appears.
 */
import {useIsMutating} from '@tanstack/react-query'
import {useEffect, useEffectEvent, useState} from 'react'
import {Keyboard, StyleSheet, View} from 'react-native'
import {
  $api,
  invalidate,
  isOwnerParent,
  QueryKeys,
  STALE_TIME,
  showApiError,
  useAppInfo,
  useChosenOwner,
  useDeleteAccount,
} from '@/api'
import type {OwnerQuery, UserInfo, UserInfoPatchResult} from '@/api/schema'
import {ContentState, FlatButton, KeyboardAwareScroll, TextButton} from '@/components'
import {useOneAtATime} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {getIsDemoUser} from '@/storage/deviceFlags'
import {rem, useTheme} from '@/theme'
import {showFlashMessage} from '@/utils/flashMessage'
import {DeleteAccountDialog} from '../settings/DeleteAccountDialog'
import {ChangePhoneEmail} from './ChangePhoneEmail'
import {InsuranceFields} from './InsuranceFields'
import {Notice} from './Notice'
import {PersonalFields} from './PersonalFields'
import {PhotoBlock} from './PhotoBlock'
import {getProfileChanges, isProfileFormValid, toProfileForm} from './profileForm'
import {usePhotoChange} from './usePhotoChange'

/** Shows the data of somebody of the account, and changes what the clinic lets change. */
export function EditProfileScreen() {
  const {mmkId} = useRoute<'EditProfile'>().params ?? {}
  const navigation = useNavigation()
  const {appInfo} = useAppInfo()
  const owner = useChosenOwner(mmkId)
  const query = {mmkId: owner.data?.number || undefined, clinicId: owner.data?.clinicIds[0]}
  const {data, dataUpdatedAt, isFetching, error, refetch} = $api.useQuery(
    'get',
    '/user/info',
    {params: {query}},
    {staleTime: STALE_TIME.USER_PROFILE, enabled: !!owner.data},
  )

  useEffect(() => {
    navigation.setOptions({headerLeft: () => <CancelButton />})
  }, [navigation])

  // Held data keeps the editor mounted while a later refetch runs or fails, so typed text survives
  // it. A retry goes to whichever step is missing: the owner first, then the record.
  if (!appInfo || !data) {
    return (
      <ContentState
        isLoading={isFetching || owner.isFetching || !appInfo}
        error={error ?? owner.error}
        onRetry={owner.data ? refetch : owner.refetch}
        isEmpty
      />
    )
  }
  // The editor fills its state once, on mounting; the key gives another person a fresh editor
  // instead of the previous one's text.
  return <Editor key={query.mmkId} owner={query} record={data} readAt={dataUpdatedAt} />
}

function CancelButton() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  // The header button can't see the editor's state, so running requests are found by their
  // mutation key, the method and path. The patch key must stay equal to the one used in
  // useProfileSaving.
  const isSaving = useIsMutating({mutationKey: ['patch', '/user/info']}) > 0
  const isDeleting = useIsMutating({mutationKey: ['delete', '/auth/userAccount']}) > 0
  return (
    <TextButton disabled={isSaving || isDeleting} onPress={() => navigation.goBack()}>
      {t('common.cancel')}
    </TextButton>
  )
}

interface EditorProps {
  owner: OwnerQuery
  record: UserInfo
  readAt: number
}

function Editor({owner, record, readAt}: EditorProps) {
  const {t} = useTranslation()
  const {appInfo, isPetClinic} = useAppInfo()
  const isHolder = isOwnerParent(owner.mmkId)
  const isDemoUser = getIsDemoUser()
  const hasMedicalCard = !!record.mmkList?.length
  // One entry in mmkList is enough to lock the fields, as is a pet clinic or a person who isn't
  // the holder. The photo isn't covered by this and can still be changed.
  const isEditable = !isPetClinic && isHolder && !hasMedicalCard
  const {form, change, photo} = useProfileSaving({owner, record, isEditable})

  return (
    <KeyboardAwareScroll bottomOffset={80} contentContainerStyle={styles.page}>
      <PhotoBlock record={record} readAt={readAt} photo={photo} />
      {!isHolder && <Notice text={t('EditProfile.siblingNotice')} />}
      {isDemoUser && <Notice text={t('EditProfile.demoUserNotice')} />}
      <PersonalFields form={form} onChange={change} isHolder={isHolder} isEditable={isEditable} />
      <Divider />
      {isHolder && (
        <>
          <ChangePhoneEmail
            phone={record.phone}
            // With a blank at its end, the address would count as invalid.
            email={record.email?.trim()}
            isPhoneChangeEnabled={!isDemoUser && !isPetClinic}
            isEmailChangeEnabled={!isDemoUser}
          />
          <Divider />
        </>
      )}
      {!hasMedicalCard && appInfo?.showInsuranceDMS && (
        <>
          <InsuranceFields form={form} onChange={change} isEditable={isEditable} />
          <Divider />
        </>
      )}
      {record.canDeleteAccount && <DeleteAccountButton />}
    </KeyboardAwareScroll>
  )
}

/** What was typed, and the button in the header that saves it. */
function useProfileSaving({
  owner,
  record,
  isEditable,
}: Omit<EditorProps, 'readAt'> & {isEditable: boolean}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {run} = useOneAtATime()
  // Filled once. What the clinic changes meanwhile doesn't replace what was typed, and isn't overwritten.
  const [original, setOriginal] = useState(() => toProfileForm(record))
  const [form, setForm] = useState(original)
  const photo = usePhotoChange(owner)
  const patch = $api.useMutation('patch', '/user/info')
  // Locked fields count as valid, or an odd name on file would keep a new photo from being saved.
  const isValid = !isEditable || isProfileFormValid(form, original)
  const isBusy = patch.isPending || photo.isBusy

  // Sends the changed fields and reports the outcome as a word. A failure is shown here and
  // returned, not thrown, so the photo is still saved after it.
  const saveFields = async () => {
    const changes = isEditable ? getProfileChanges(form, original) : {}
    if (Object.keys(changes).length === 0) return 'unchanged'
    let answer: UserInfoPatchResult | undefined
    try {
      answer = await patch.mutateAsync({body: {...owner, ...changes}})
    } catch (error) {
      showApiError(error)
      return 'refused'
    }
    // This is the form as it was sent. Text typed during the request is in a newer state and still
    // differs from this original, so the next save picks it up.
    setOriginal(form)
    invalidate(QueryKeys.userProfile)
    return askForCode(answer) ? 'unconfirmed' : 'saved'
  }

  /** A clinic may want a contact confirmed that it had on file already. */
  const askForCode = (answer?: UserInfoPatchResult) => {
    if (answer?.requiresEmailConfirmation && answer.emailConfirmationCodeInfo) {
      navigation.push('ChangeEmail', {type: 'email', newEmail: record.email ?? ''})
      return true
    }
    if (answer?.requiresPhoneConfirmation && answer.phoneConfirmationCodeInfo) {
      navigation.push('ChangeEmail', {type: 'phone', newPhone: record.phone ?? ''})
      return true
    }
    return false
  }

  // The running save still sees the form of the moment it began, while an effect event reads the
  // latest one. If "Anna" was sent and "Annabel" stands there now, one field differs and this is
  // true.
  const isTypedSince = useEffectEvent(
    (sent: typeof form) => Object.keys(getProfileChanges(form, sent)).length > 0,
  )

  const save = useEffectEvent(() =>
    run(async () => {
      Keyboard.dismiss()
      const outcomes = [await saveFields(), await photo.savePhoto()]
      // The success message would seem to include what was typed since.
      if (isTypedSince(form)) return
      // ['saved', 'unchanged'] shows the message; ['saved', 'refused'] doesn't, as an error was
      // shown already, and neither does a pair with nothing saved.
      if (outcomes.includes('saved') && !outcomes.includes('refused')) {
        showFlashMessage({text: t('EditProfile.saveInfoSuccess'), kind: 'success'})
      }
    }),
  )

  // The header is set again when validity or the busy state changes. As save is an effect event,
  // it needs no place in the dependencies and still uses the latest form when pressed.
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <TextButton disabled={!isValid || isBusy} isLoading={isBusy} onPress={() => save()}>
          {t('common.save')}
        </TextButton>
      ),
    })
  }, [navigation, t, isValid, isBusy])

  return {
    form,
    // Merging into the held state, not the rendered one, keeps two changes that arrive before the
    // next render.
    change: (changes: Partial<typeof form>) => setForm(held => ({...held, ...changes})),
    photo,
  }
}

/**
 * The press only opens the dialog; deletion starts when that is confirmed, and a rejected request
 * ends in showApiError.
 */
function DeleteAccountButton() {
  const {t} = useTranslation()
  const {deleteUserAccount, isLoading} = useDeleteAccount()
  const [isAsking, setIsAsking] = useState(false)
  return (
    <View style={styles.deletion}>
      <FlatButton
        isAccent
        isTransparent
        disabled={isLoading}
        isLoading={isLoading}
        onPress={() => setIsAsking(true)}
      >
        {t('EditProfile.deleteAccount.button')}
      </FlatButton>
      <DeleteAccountDialog
        isVisible={isAsking}
        onClose={() => setIsAsking(false)}
        onConfirm={() => deleteUserAccount().catch(showApiError)}
      />
    </View>
  )
}

function Divider() {
  const {colors} = useTheme()
  return <View style={[styles.divider, {backgroundColor: colors.line ?? colors.lightGrey}]} />
}

const styles = StyleSheet.create({
  page: {paddingBottom: rem(45)},
  divider: {height: rem(15), marginVertical: rem(8), opacity: 0.15},
  deletion: {padding: rem(16)},
})
