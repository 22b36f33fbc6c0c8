import {useState} from 'react'

/** A field without a value holds an empty text, as an input wants it. */
type Filled<Value> = Value extends null | undefined ? '' : Value
type FormValues<Fields> = {[Name in keyof Fields]: Filled<Fields[Name]>}

const fillGaps = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, value ?? '']),
  ) as FormValues<Fields>

/**
 * What has been typed on a screen, over all its steps. The form library's hook of the same name checks the
 * fields of one step.
 */
export function useForm<Fields extends object>(initialFields: Fields) {
  type Values = FormValues<Fields>

  const [initialValues] = useState(() => fillGaps(initialFields))
  const [values, setValues] = useState(initialValues)

  const onChange = <Name extends keyof Fields>(
    name: Name,
    change: Values[Name] | ((current: Values[Name]) => Values[Name]),
  ) =>
    setValues(current => {
      const value =
        typeof change === 'function'
          ? (change as (current: Values[Name]) => Values[Name])(current[name])
          : change
      return value === current[name] ? current : {...current, [name]: value}
    })

  const onMerge = (changes: Partial<Values>) => setValues(current => ({...current, ...changes}))

  const onReset = () => setValues(initialValues)

  return {values, onChange, onMerge, onReset}
}
