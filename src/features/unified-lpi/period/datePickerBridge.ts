/** Connects the calendar to the insights. It is a screen of the flavour's stack, and can't access their state. */
export interface DatePickerBridge {
  startDate: string | null
  endDate: string | null
  apply: (range: { startDate: string; endDate: string }) => void
  /** Called if the agent leaves without selecting a range. */
  leave: () => void
}

let slot: DatePickerBridge | null = null

export const setDatePickerBridge = (bridge: DatePickerBridge) => {
  slot = bridge
}
export const getDatePickerBridge = () => slot
export const clearDatePickerBridge = () => {
  slot = null
}

/** Call this after the return from the calendar. If the bridge still exists, no range was applied. */
export function leaveDatePicker() {
  const bridge = slot
  slot = null
  bridge?.leave()
}
