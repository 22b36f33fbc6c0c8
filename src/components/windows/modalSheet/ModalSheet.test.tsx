/*
 * Runs the real sheets with their store, mostly by calling the store directly, and looks at which
 * contents are on the screen once the animations are over. Time is faked, so a test can act in the
 * middle of a closing. The store is shared by all tests, which is why each one ends with
 * everything closed.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {type PropsWithChildren, useEffect} from 'react'
import {Text, TextInput, View} from 'react-native'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {LanguageProvider} from '@/i18n'
import {onHardwareBack} from '@/platform/back'
import {ThemeProvider} from '@/theme'
import {ModalSheet} from './ModalSheet'
import {closeModal, isModalOpened, showModal} from './modalStore'
import {useModal} from './useModal'

/**
 * The insets are given at the start, so the provider needn't measure them first.
 */
const Root = ({children}: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <LanguageProvider>
      <ThemeProvider>
        <ModalSheet.Wrapper>{children}</ModalSheet.Wrapper>
      </ThemeProvider>
    </LanguageProvider>
  </SafeAreaProvider>
)

const Sheets = ({ids}: {ids: string[]}) =>
  ids.map(id => (
    <ModalSheet key={id} id={id}>
      <Text>content of {id}</Text>
    </ModalSheet>
  ))

/**
 * Opens and closes its sheet through `useModal`, as a screen would, so that the close handler is
 * part of the test.
 */
function SheetOwner({onClose}: {onClose: () => void}) {
  const {modalId, showModal: open, closeModal: close} = useModal({onClose})
  return (
    <View>
      <Text onPress={open}>open</Text>
      <Text onPress={close}>close</Text>
      <Sheets ids={[modalId]} />
    </View>
  )
}

/**
 * Stands for a screen that handles Back itself, without marking its handler as an overlay.
 */
function Form({onBack}: {onBack: () => boolean}) {
  useEffect(() => onHardwareBack(onBack), [onBack])
  return null
}

/**
 * The contents on the screen, in the order of the document. Closed sheets must be missing here,
 * not just hidden.
 */
const shown = () => screen.queryAllByText(/content of/).map(({textContent}) => textContent)
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

beforeEach(() => {
  jest.useFakeTimers()
})

// The second of waiting lets the closing finish, so no sheet or pending timer reaches the next
// test.
afterEach(() => {
  act(() => closeModal())
  wait(1000)
})

test('a sheet opened while all others close survives', () => {
  render(<Sheets ids={['a', 'b']} />, {wrapper: Root})
  act(() => showModal('a'))
  act(() => closeModal())
  // Only part of the closing has passed when "b" opens. The end of that closing must remove "a"
  // alone.
  wait(100)
  act(() => showModal('b'))
  wait(1000)
  expect(shown()).toEqual(['content of b'])
})

// Here two closings overlap: "b" starts to close while "c" is still on its way out, and neither
// may cancel the removal of the other.
test('pages closed one soon after the other both go', () => {
  render(<Sheets ids={['a', 'b', 'c']} />, {wrapper: Root})
  for (const id of ['a', 'b', 'c']) act(() => showModal(id))
  act(() => closeModal('c'))
  wait(100)
  act(() => closeModal('b'))
  wait(1000)
  expect(shown()).toEqual(['content of a'])
})

test('the sheet of an owner that goes away closes', () => {
  const {rerender} = render(<Sheets ids={['a', 'b']} />, {wrapper: Root})
  act(() => showModal('a'))
  act(() => showModal('b'))
  // Without its `ModalSheet`, "b" loses its declaration through the effect's cleanup. Nobody calls
  // `closeModal` for it.
  rerender(<Sheets ids={['a']} />)
  wait(1000)
  expect(shown()).toEqual(['content of a'])
  expect(isModalOpened('b')).toBe(false)
})

test('the focus goes into each sheet, and back to where it was', () => {
  const form = (
    <>
      <TextInput aria-label="name" />
      <Sheets ids={['a', 'b']} />
    </>
  )
  render(form, {wrapper: Root})
  const field = screen.getByLabelText('name')
  act(() => field.focus())

  const steps: [() => void, string][] = [
    [() => showModal('a'), 'content of a'],
    [() => showModal('b'), 'content of b'],
    [() => closeModal('b'), 'content of a'],
  ]
  // The focus may be on any element around the text, so the check is for containing it. After "b"
  // closes it has to return to "a", not to the field.
  for (const [change, focusedText] of steps) {
    act(change)
    wait(1000)
    expect(document.activeElement?.textContent).toContain(focusedText)
  }
  act(() => closeModal())
  wait(1000)
  expect(document.activeElement).toBe(field)
})

test('every way of closing runs the close handler once', () => {
  const onClose = jest.fn()
  render(<SheetOwner onClose={onClose} />, {wrapper: Root})

  // In turn the owner's own button, the backdrop by its label, the Escape key, and the store
  // called from outside.
  const ways = [
    () => fireEvent.click(screen.getByText('close')),
    () => fireEvent.click(screen.getByLabelText('Close')),
    () => fireEvent.keyDown(window, {key: 'Escape'}),
    () => act(() => closeModal()),
  ]
  for (const closeIt of ways) {
    onClose.mockClear()
    fireEvent.click(screen.getByText('open'))
    closeIt()
    // The second call comes while the sheet is still closing and must not run the handler again.
    closeIt()
    wait(1000)
    expect(shown()).toEqual([])
    expect(onClose).toHaveBeenCalledTimes(1)
  }
})

test('Back closes the top page, not what a form behind it does with the press', () => {
  const stepBack = jest.fn(() => true)
  const sheets = <Sheets ids={['a', 'b']} />
  const {rerender} = render(sheets, {wrapper: Root})
  act(() => showModal('a'))
  act(() => showModal('b'))
  // The form is added after the sheets have opened, so its Back handler is the newer one. The
  // press must still go to the sheet, whose handler is registered as an overlay.
  rerender(
    <>
      {sheets}
      <Form onBack={stepBack} />
    </>,
  )

  fireEvent.keyDown(window, {key: 'Escape'})
  wait(1000)

  expect(shown()).toEqual(['content of a'])
  expect(stepBack).not.toHaveBeenCalled()
})
