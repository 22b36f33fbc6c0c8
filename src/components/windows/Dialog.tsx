/*
 * Puts a title, a text, own content and a row of buttons into the card of `Modal`. The upper part
 * scrolls when it is too tall, while the buttons stay in view below it. `Modal` gets all remaining
 * props, so its backdrop and close button can be set from here. Closing is up to the owner: the
 * dialog only calls `onClose`, and stays until `isVisible` changes.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {AppText, fonts, rem, useTheme} from '@/theme'
import {TextButton, type TextButtonProps} from '../buttons/TextButton'
import {Row} from '../pages/Row'
import {Modal, type ModalProps} from './Modal'

/**
 * Takes the looks and other settings of a text button, which reach the button unchanged, apart
 * from the label and the press handler.
 */
export interface DialogAction extends Omit<TextButtonProps, 'children' | 'onPress'> {
  /** Differs from the other actions of the dialog. */
  text: string
  /** Runs after the dialog was asked to close. */
  onPress?: () => void
  isBold?: boolean
  isDestructive?: boolean
}

/**
 * An empty title, text or list of actions leaves out its part. A dialog without a title is
 * announced by its text, unless the caller passes an `accessibilityLabel`, which wins over both.
 */
export interface DialogProps extends Omit<ModalProps, 'children'> {
  title?: string
  text?: string
  children?: ReactNode
  actions?: DialogAction[]
}

/** Asks or tells something. Every action closes it. */
export function Dialog({
  title,
  text,
  children,
  actions = [],
  onClose,
  contentStyle,
  ...modalProps
}: DialogProps) {
  const {colors} = useTheme()

  return (
    <Modal
      accessibilityLabel={title || text}
      {...modalProps}
      onClose={onClose}
      contentStyle={[styles.card, contentStyle]}
    >
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {!!title && (
          <AppText type="h4" align="center" accessibilityRole="header" style={styles.title}>
            {title}
          </AppText>
        )}
        {!!text && (
          <AppText type="bodySecondary" align="center">
            {text}
          </AppText>
        )}
        {!!children && <View>{children}</View>}
      </ScrollView>
      {actions.length > 0 && (
        <Row alignItems="stretch" style={[styles.actions, {borderTopColor: colors.extraLightGrey}]}>
          {actions.map((action, index) => (
            <Action
              key={action.text}
              {...action}
              isLast={index === actions.length - 1}
              onPress={() => {
                // This handler is passed after the action's own props and so replaces its
                // `onPress`. The owner is told to close first, so an action that opens the next
                // dialog isn't undone by the closing.
                onClose()
                action.onPress?.()
              }}
            />
          ))}
        </Row>
      )}
    </Modal>
  )
}

/**
 * Here `onPress` is required, because `Dialog` always wraps the optional one.
 */
interface ActionProps extends DialogAction {
  onPress: () => void
  isLast: boolean
}

/**
 * One button with a line to its right, except after the last: three actions have two lines. All
 * buttons share the width equally. The caller's `textStyle` comes last and can override the bold
 * font and the red.
 */
function Action({
  text,
  isBold,
  isDestructive,
  isLast,
  style,
  textStyle,
  ...buttonProps
}: ActionProps) {
  const {colors} = useTheme()
  return (
    <>
      <View style={styles.place}>
        <TextButton
          hasLittleSpace
          {...buttonProps}
          style={[styles.action, style]}
          textStyle={[isBold && styles.bold, isDestructive && {color: colors.redBrick}, textStyle]}
        >
          {text}
        </TextButton>
      </View>
      {!isLast && <View style={[styles.separator, {backgroundColor: colors.extraLightGrey}]} />}
    </>
  )
}

/**
 * The body doesn't grow, so a short dialog is only as tall as its content. The card's width is a
 * wish, which the `maxWidth` set by `Modal` reduces on narrow windows.
 */
const styles = StyleSheet.create({
  card: {width: rem(420)},
  body: {flexGrow: 0},
  content: {padding: rem(24), gap: rem(24)},
  title: {paddingHorizontal: rem(16)},
  actions: {borderTopWidth: 1},
  place: {flex: 1},
  action: {flexGrow: 1, justifyContent: 'center', paddingHorizontal: rem(10)},
  bold: {fontFamily: fonts.demiBold},
  separator: {width: rem(1)},
})
