import {DateTimePickerAndroid} from '@react-native-community/datetimepicker'

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: {open: jest.fn()},
}))

const texts = {confirmText: 'OK', cancelText: 'Cancel'}

/** Opens the phone's calendar at that moment, and gives back the moment that it was told. */
async function openOnPhone(date: Date) {
  const {pickDate} = jest.requireActual('./datePicker.ts')
  pickDate({...texts, date})
  return jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0].value as Date
}

async function pickInBrowser(date: Date) {
  const {pickDate} = jest.requireActual('./datePicker.web.ts')
  HTMLInputElement.prototype.showPicker = jest.fn()
  const picked: Promise<Date> = pickDate({...texts, date})
  const field = document.querySelector('input') as HTMLInputElement
  const shown = field.value
  field.dispatchEvent(new Event('change'))
  return {shown, picked: await picked}
}

test.each([new Date(1985, 5, 1, 0, 30), new Date(1985, 5, 1, 23, 0)])(
  'the calendar opens on the day of %s, and gives that day back',
  async date => {
    const {shown, picked} = await pickInBrowser(date)
    expect(shown).toBe('1985-06-01')
    expect(picked).toEqual(new Date(1985, 5, 1))

    // The phone's calendar may be an hour off about summers long ago.
    const HOUR = 60 * 60 * 1000
    const told = Number(await openOnPhone(date))
    expect([told - HOUR, told + HOUR].map(time => new Date(time).getDate())).toEqual([1, 1])
  },
)
