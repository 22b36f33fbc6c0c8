/*
 * Shows the current story in a modal window, driven by the store: a current story id opens it, and
 * `close` clears that id. The window's back action and the failure view's button share `close`, so
 * a story that can't load can still be left.
 */
import {StyleSheet, View} from 'react-native'
import {DataLoadingError, ModalWindow, TextButton} from '@/components'
import {useTranslation} from '@/i18n'
import {lazily} from '@/primitives/lazily'
import {selectCurrentStoryId, setStoryMedia, useAppDispatch, useAppSelector} from '@/store'
import {useTheme} from '@/theme'

/**
 * The viewer's code is imported on demand, as it isn't needed until a story opens.
 */
const StoryViewer = lazily(() => import('./viewer/StoryViewer'))

/** The open story over the whole app, wherever it was opened. */
export function StoryModal() {
  const dispatch = useAppDispatch()
  const {t} = useTranslation()
  const {colors} = useTheme()
  const close = () => {
    dispatch(setStoryMedia())
  }
  // Selects a boolean, so going from one story to the next doesn't redraw the modal.
  const isOpen = useAppSelector(state => !!selectCurrentStoryId(state))
  return (
    <ModalWindow isVisible={isOpen} accessibilityLabel={t('StoriesWidget.story')} onBack={close}>
      {isOpen && (
        <StoryViewer
          renderFailure={retry => (
            <View style={[styles.failure, {backgroundColor: colors.white}]}>
              <DataLoadingError onRetry={retry} />
              <TextButton onPress={close}>{t('common.close')}</TextButton>
            </View>
          )}
        />
      )}
    </ModalWindow>
  )
}

const styles = StyleSheet.create({failure: {flex: 1, justifyContent: 'center', padding: 32}})
