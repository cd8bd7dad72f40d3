/**
 * Connects the calendar with the insights. The calendar is a separate screen in the navigation stack of Kelvaro or
 * Sembrio, and can't access the insights' atoms.
 */
export interface DatePickerBridge {
  startDate: string | null
  endDate: string | null
  apply: (range: { startDate: string; endDate: string }) => void
  /** Called if the agent leaves the calendar without selecting a range. */
  cancel: () => void
}

let currentBridge: DatePickerBridge | null = null

export const setDatePickerBridge = (bridge: DatePickerBridge) => {
  currentBridge = bridge
}
export const getDatePickerBridge = () => currentBridge
export const clearDatePickerBridge = () => {
  currentBridge = null
}

/** Call this when the agent returns from the calendar. If the calendar has applied a range, this does nothing. */
export function cancelDatePicker() {
  const bridge = currentBridge
  currentBridge = null
  bridge?.cancel()
}
