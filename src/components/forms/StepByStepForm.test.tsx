import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {useState} from 'react'
import {Text} from 'react-native'
import {LanguageProvider} from '@/i18n'
import {ThemeProvider} from '@/theme'
import {StepByStepForm} from './StepByStepForm'

const Stack = createStackNavigator()
const steps = ['first', 'second', 'third'].map(name => ({name}))

const Home = () => <Text>Home</Text>

function Form() {
  const [step, setStep] = useState(2)
  return (
    <StepByStepForm step={step} minStep={1} steps={steps} onChangeStep={setStep}>
      {steps.map(({name}) => (
        <StepByStepForm.Step key={name}>
          <input aria-label={name} />
        </StepByStepForm.Step>
      ))}
    </StepByStepForm>
  )
}

const getFields = () =>
  screen.queryAllByRole('textbox').map(field => field.getAttribute('aria-label'))
const goBack = () => fireEvent.keyDown(window, {key: 'Escape'})

test('the way back leads through the steps and then leaves the screen', async () => {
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
  expect(getFields()).toEqual(['third'])
  goBack()
  expect(getFields()).toEqual(['second'])
  goBack()
  await waitFor(() => expect(getFields()).toEqual([]))
})
