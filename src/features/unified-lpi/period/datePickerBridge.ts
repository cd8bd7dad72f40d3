/** What the calendar needs from the insights. It lies in the flavour's stack, out of reach of their state. */
export interface DatePickerBridge {
  startDate: string | null
  endDate: string | null
  apply: (range: { startDate: string; endDate: string }) => void
  /** The agent leaves without a choice. */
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

/** For whoever is back from the calendar: as long as the bridge is there, nothing was applied. */
export function leaveDatePicker() {
  const bridge = slot
  slot = null
  bridge?.leave()
}
