import {act, fireEvent, render, screen} from '@testing-library/react'
import dayjs from 'dayjs'
import {type ReactNode, useState} from 'react'
import {useForm} from 'react-hook-form'
import {LanguageProvider} from '@/i18n'
import {storage} from '@/storage/storage'
import {ThemeProvider} from '@/theme'
import {CheckboxInputWrapper} from '../fields/CheckboxInputWrapper'
import {ControlledTextInput} from '../fields/ControlledTextInput'
import {DateInputWrapper} from '../fields/DateInputWrapper'
import {InputField} from '../fields/InputField'
import {ConfirmationCodeForm, type ConfirmationCodeFormProps} from './ConfirmationCodeForm'
import {FormWrapper} from './FormWrapper'
import {PasswordForm} from './PasswordForm'

const show = (form: ReactNode) =>
  render(
    <LanguageProvider>
      <ThemeProvider>{form}</ThemeProvider>
    </LanguageProvider>,
  )

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label)
const type = (label: string, text: string) =>
  fireEvent.change(field(label), {target: {value: text}})

const onSubmit = jest.fn()

beforeEach(() => {
  storage.set('app_language_code', 'en')
  onSubmit.mockClear()
})

const CODE = 'Enter confirmation code'

function CodeForm(props: Partial<ConfirmationCodeFormProps>) {
  const [code, setCode] = useState('')
  return (
    <ConfirmationCodeForm
      code={code}
      onChangeCode={setCode}
      onSubmit={() => onSubmit(code)}
      onResendCode={() => {}}
      {...props}
    />
  )
}

function RefusedCodeForm() {
  const [error, setError] = useState<string>()
  const refuse = () => {
    onSubmit()
    setError('Wrong code')
  }
  return <CodeForm error={error} onSubmit={refuse} />
}

test('a complete code is sent once, even when it comes in one piece', () => {
  show(<CodeForm />)
  type(CODE, '1234')
  expect(onSubmit).not.toHaveBeenCalled()
  type(CODE, '123 45')
  expect(onSubmit.mock.calls).toEqual([['12345']])
})

test('what is typed right after a refused code begins the next one, which goes out when it is whole', () => {
  show(<RefusedCodeForm />)
  type(CODE, '99999')
  type(CODE, '999991')
  expect(field(CODE).value).toBe('1')
  type(CODE, '1234')
  expect(onSubmit).toHaveBeenCalledTimes(1)
  type(CODE, '12345')
  expect(onSubmit).toHaveBeenCalledTimes(2)
})

test('a refused code is emptied to be typed again; its error stays until then', () => {
  jest.useFakeTimers()
  show(<RefusedCodeForm />)
  type(CODE, '99999')
  expect(field(CODE).value).toBe('99999')
  act(() => jest.advanceTimersByTime(500))
  expect(field(CODE).value).toBe('')
  expect(screen.queryByText('Wrong code')).not.toBeNull()
  expect(document.activeElement).toBe(field(CODE))
  type(CODE, '1')
  expect(screen.queryByText('Wrong code')).toBeNull()
  jest.useRealTimers()
})

test('a blank that the keyboard adds behind an address is none of it', () => {
  const onChangeText = jest.fn()
  show(<InputField label="Login" value="" inputKind="emailOrPhone" onChangeText={onChangeText} />)
  type('Login', 'anna@clinic.example ')
  expect(onChangeText).toHaveBeenCalledWith('anna@clinic.example')
})

test.each([
  {nextCodeDelay: 0, canResend: true},
  {nextCodeDelay: 30, canResend: false},
])('a new code can be had at once with a wait of $nextCodeDelay s: $canResend', wait => {
  show(<CodeForm confirmationCodeInfo={wait} shouldRestartTimer />)
  expect(screen.queryByRole('button', {name: 'Resend'}) !== null).toBe(wait.canResend)
})

function NewPasswordForm() {
  const [values, setValues] = useState({password: '', passwordRepeat: ''})
  const change = (name: string, text: string) => setValues(old => ({...old, [name]: text}))
  return <PasswordForm {...values} onChange={change} onSubmit={onSubmit} />
}

test('a password that is filled in at once needs no repeating', () => {
  show(<NewPasswordForm />)
  type('Password', 'Secret1!')
  expect(field('Confirm password').value).toBe('Secret1!')
  fireEvent.keyDown(field('Confirm password'), {key: 'Enter'})
  expect(onSubmit).toHaveBeenCalled()

  type('Password', 'Secret1')
  fireEvent.keyDown(field('Confirm password'), {key: 'Enter'})
  expect(onSubmit).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('Does not meet the requirements')).not.toBeNull()
})

function PatientForm() {
  const {control, handleSubmit} = useForm({defaultValues: {name: '', birthDate: '', agrees: false}})
  return (
    <FormWrapper onSubmit={handleSubmit(onSubmit)}>
      <ControlledTextInput control={control} name="name" label="Name" isRequired />
      <DateInputWrapper
        control={control}
        name="birthDate"
        label="Birth date"
        isRequired
        maximumDate={dayjs()}
      />
      <CheckboxInputWrapper control={control} name="agrees" label="I agree" isRequired />
    </FormWrapper>
  )
}

test('a form is sent with Enter once its required fields are filled in', async () => {
  show(<PatientForm />)
  const submit = () => act(async () => void fireEvent.keyDown(field('Name'), {key: 'Enter'}))

  await submit()
  expect(screen.queryAllByText('required')).toHaveLength(2)

  type('Name', 'Anna')
  type('Birth date', '1.')
  type('Birth date', '01.02.1990')
  await submit()
  const checkbox = screen.getByRole('checkbox', {name: 'I agree'})
  expect(document.activeElement).toBe(checkbox)

  fireEvent.click(checkbox)
  await submit()
  expect(onSubmit.mock.calls[0][0]).toEqual({name: 'Anna', birthDate: '01.02.1990', agrees: true})
})

test.each([
  {typed: '31.02.2020', isWrong: true, isLeft: false},
  {typed: '01.01.2999', isWrong: true, isLeft: false},
  {typed: '01.02.20', isWrong: false, isLeft: false},
  {typed: '01.02.20', isWrong: true, isLeft: true},
])(
  'the date $typed is wrong when the field was left ($isLeft): $isWrong',
  ({typed, ...expected}) => {
    show(<PatientForm />)
    type('Birth date', typed)
    if (expected.isLeft) fireEvent.blur(field('Birth date'))
    expect(screen.queryByText('Incorrect date') !== null).toBe(expected.isWrong)
  },
)
