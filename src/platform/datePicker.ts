import {DateTimePickerAndroid} from '@react-native-community/datetimepicker'
import type {PickDate} from './datePicker.types'

export const pickDate: PickDate = ({date, confirmText, cancelText, ...limits}) =>
  new Promise((resolve, reject) => {
    // Calendar and app may differ by an hour about summers long ago; at noon that changes no day.
    const noon = new Date(date)
    noon.setHours(12, 0, 0, 0)

    DateTimePickerAndroid.open({
      ...limits,
      value: noon,
      mode: 'date',
      positiveButton: {label: confirmText},
      negativeButton: {label: cancelText},
      onValueChange: (_event, picked) => resolve(picked),
      onDismiss: () => resolve(undefined),
      onError: reject,
    })
  })
