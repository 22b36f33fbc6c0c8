import {act, fireEvent, screen} from '@testing-library/react'
import type {AgreementType} from '@/api/schema'
import {showInApp} from '../../../../tests/unit/renderInApp'
import {scriptPaths} from '../../../../tests/unit/scriptedServer'
import {PhoneOrEmailForm} from './PhoneOrEmailForm'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const agreement = (agreementId: number, sortOrder: number, isRequired: boolean): AgreementType => ({
  agreementId,
  sortOrder,
  isRequired,
  prefix: `[${agreementId}]`,
})

test('agreements are accepted in groups and handed over in the order of acceptance', async () => {
  scriptPaths({
    '/agreementTypes': [
      agreement(13, 3, true),
      agreement(11, 1, true),
      agreement(12, 2, true),
      agreement(21, 0, false),
      agreement(22, 9, false),
    ],
  })
  const onChange = jest.fn()
  const onSubmit = jest.fn()
  showInApp(
    <PhoneOrEmailForm
      phoneOrEmail="olga@clinic.example"
      onChange={onChange}
      onSubmit={onSubmit}
      isAgreementVisible
    />,
  )
  const boxes = await screen.findAllByRole('checkbox')
  const toggle = (...indices: number[]) => {
    for (const index of indices) fireEvent.click(boxes[index] as Node)
  }
  // A button acts when the keyboard has had time to go, and then takes no press for a moment.
  const proceed = async () => {
    fireEvent.click(screen.getByText('Continue'))
    for (const time of [250, 100]) await act(() => jest.advanceTimersByTimeAsync(time))
  }
  const [required, promotions, news] = [0, 1, 2]
  expect(screen.getByText('[11]').parentElement?.textContent).toBe('[11][12][13]')

  toggle(promotions, news)
  await proceed()
  expect(onSubmit).not.toHaveBeenCalled()

  toggle(required, promotions)
  await proceed()
  expect(onSubmit).toHaveBeenCalledTimes(1)
  const [name, accepted] = onChange.mock.lastCall
  expect(name).toBe('acceptedAgreements')
  expect(accepted.map((one: AgreementType) => one.agreementId)).toEqual([22, 11, 12, 13])
})
