/*
 * Checks how a form of several steps handles "back" and the focus, inside a real navigator so that
 * leaving the screen can be seen.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {useState} from 'react'
import {Text} from 'react-native'
import {LanguageProvider} from '@/i18n'
import {ThemeProvider} from '@/theme'
import {StepByStepForm} from './StepByStepForm'

const Stack = createStackNavigator()
/**
 * A string label must match in full, so 'second' doesn't find the field 'second, more'.
 */
const steps = ['first', 'second', 'third'].map(name => ({
  name,
  ref: {current: {focus: () => screen.getByLabelText(name).focus()}},
}))

const Home = () => <Text>Home</Text>

function Form() {
  // Begins at the last step. With `minStep` 1, "back" goes from 2 to 1 and then leaves; the first
  // step is never shown.
  const [step, setStep] = useState(2)
  return (
    <StepByStepForm step={step} minStep={1} steps={steps} onChangeStep={setStep}>
      {steps.map(({name}) => (
        <StepByStepForm.Step key={name}>
          <input aria-label={name} />
          <input aria-label={`${name}, more`} />
        </StepByStepForm.Step>
      ))}
    </StepByStepForm>
  )
}

/**
 * The pattern leaves out the labels with a comma, so each step counts once. Queries by role skip
 * hidden elements, so only the current page is found.
 */
const getFields = () =>
  screen.queryAllByRole('textbox', {name: /^\w+$/}).map(field => field.getAttribute('aria-label'))
const goBack = () => fireEvent.keyDown(window, {key: 'Escape'})

/**
 * Home lies beneath the form, so there is a screen to go back to.
 */
const renderForm = () =>
  render(
    <LanguageProvider>
      <ThemeProvider>
        <NavigationContainer initialState={{routes: [{name: 'Home'}, {name: 'Form'}]}}>
          <Stack.Navigator screenOptions={{animation: 'none'}}>
            <Stack.Screen name="Home" component={Home} />
            <Stack.Screen name="Form" component={Form} />
          </Stack.Navigator>
        </NavigationContainer>
      </ThemeProvider>
    </LanguageProvider>,
  )

test('the way back leads through the steps and then leaves the screen', async () => {
  renderForm()
  expect(getFields()).toEqual(['third'])
  goBack()
  expect(getFields()).toEqual(['second'])
  goBack()
  await waitFor(() => expect(getFields()).toEqual([]))
})

// The fake timers must be in place before rendering, or the form's timeout would run on the real
// clock. Advancing by 1000 ms passes the 300 + 100 ms that the form waits before it moves the
// focus.
test('a new step gives its field the focus, unless the patient has begun with another', () => {
  jest.useFakeTimers()
  const waitForSlide = () => act(() => jest.advanceTimersByTime(1000))
  renderForm()
  waitForSlide()
  expect(document.activeElement).toBe(screen.getByLabelText('third'))

  goBack()
  const other = screen.getByLabelText('second, more')
  act(() => other.focus())
  waitForSlide()
  expect(document.activeElement).toBe(other)
  jest.useRealTimers()
})
