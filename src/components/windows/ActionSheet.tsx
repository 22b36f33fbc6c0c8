/*
 * Lists actions as rows in a bottom sheet, under an optional heading and message. The owner opens
 * the sheet through `useModal` and passes on the id and the close function it got there. A press
 * on a row calls that function and then the row's own handler.
 */
import {View} from 'react-native'
import {AppText, createStylesHook, rem} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'
import {ModalSheet} from './modalSheet/ModalSheet'

export interface SheetAction {
  /**
   * Also the React key of the row, so two actions of one sheet need different titles.
   */
  title: string
  isDestructive?: boolean
  /**
   * Without it the row only closes the sheet, which suits a plain "cancel".
   */
  onPress?: () => void
}

interface ActionSheetProps {
  /** Both are from `useModal`. */
  modalId: string
  closeModal: () => void
  actions: SheetAction[]
  title?: string
  message?: string
}

/** What can be done with something, one below the other. Each choice closes the sheet first. */
export function ActionSheet({modalId, closeModal, actions, title, message}: ActionSheetProps) {
  const styles = useStyles()
  return (
    <ModalSheet id={modalId}>
      <View style={styles.sheet}>
        {!!title && (
          <AppText type="h4" align="center" role="heading">
            {title}
          </AppText>
        )}
        {!!message && (
          <AppText type="bodySecondary" align="center">
            {message}
          </AppText>
        )}
        {actions.map(({title, isDestructive = false, onPress}) => (
          <TouchableOpacity
            key={title}
            onPress={() => {
              // Comes first, so that a sheet or screen opened by the action appears after this
              // call and isn't affected by it.
              closeModal()
              onPress?.()
            }}
            style={styles.action}
          >
            <AppText align="center" style={isDestructive && styles.destructive}>
              {title}
            </AppText>
          </TouchableOpacity>
        ))}
      </View>
    </ModalSheet>
  )
}

const useStyles = createStylesHook(colors => ({
  sheet: {paddingBottom: rem(16)},
  action: {justifyContent: 'center', minHeight: rem(52), paddingHorizontal: rem(16)},
  destructive: {color: colors.redBrick},
}))
