import type {PickDate} from './datePicker.types'

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** As the browser's date field writes it, in local time. */
const write = (date: Date) =>
  `${String(date.getFullYear()).padStart(4, '0')}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`

export const pickDate: PickDate = ({date, minimumDate, maximumDate}) =>
  new Promise(resolve => {
    const field = document.createElement('input')
    field.type = 'date'
    field.value = write(date)
    if (minimumDate) field.min = write(minimumDate)
    if (maximumDate) field.max = write(maximumDate)

    // The browser opens its calendar beside the field, so it lies under what was pressed.
    const {bottom = 0, left = 0} = document.activeElement?.getBoundingClientRect() ?? {}
    Object.assign(field.style, {
      position: 'fixed',
      top: `${bottom}px`,
      left: `${left}px`,
      width: '1px',
      height: '1px',
      border: 0,
      opacity: 0,
    })

    const close = (picked?: Date) => {
      // Its removal would count as leaving it.
      field.onblur = null
      field.remove()
      resolve(picked)
    }
    field.onblur = () => close()
    field.onchange = () => close(field.valueAsDate ? toLocal(field.valueAsDate) : undefined)

    document.body.append(field)
    field.focus()
    field.showPicker()
  })

const toLocal = (day: Date) => new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate())
