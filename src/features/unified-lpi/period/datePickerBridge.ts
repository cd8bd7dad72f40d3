/**
 * Connects the calendar to the insights. The calendar is a screen of the flavour's stack, and can't access the
 * insights' state.
 */
export interface DatePickerBridge {
  startDate: string | null
  endDate: string | null
  apply: (range: { startDate: string; endDate: string }) => void
  /** Called if the agent leaves without selecting a range. */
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

/** Call this after the return from the calendar. If there is still a bridge, no range was applied. */
export function cancelDatePicker() {
  const bridge = currentBridge
  currentBridge = null
  bridge?.cancel()
}
