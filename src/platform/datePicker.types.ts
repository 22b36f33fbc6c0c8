export interface DatePickerOptions {
  /** The day that it opens on. */
  date: Date
  minimumDate?: Date
  maximumDate?: Date
  confirmText: string
  cancelText: string
}

/** Shows the phone's calendar. Resolves to some time of the chosen day, or to nothing. */
export type PickDate = (options: DatePickerOptions) => Promise<Date | undefined>
