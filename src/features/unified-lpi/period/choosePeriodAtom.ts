import { atom } from 'jotai'
import { DatePickerCodes } from '../enums'
import { dateRangeAtom, lastSelectedDateRangeAtom, selectedDateIntervalAtom } from '../state/selectionAtoms'
import { setDatePickerBridge } from './datePickerBridge'

/** Applies a period. For a custom range, prepares the calendar, which applies the range that the agent selects. */
export const choosePeriodAtom = atom(null, (get, set, code: DatePickerCodes) => {
  const previousCode = get(selectedDateIntervalAtom)
  const last = get(lastSelectedDateRangeAtom)
  set(selectedDateIntervalAtom, code)
  if (code === DatePickerCodes.Selected) return set(dateRangeAtom, last)
  if (code !== DatePickerCodes.Custom) return set(dateRangeAtom, { days: Number(code) })
  setDatePickerBridge({
    ...last,
    apply(range) {
      // Set the period last, because its subscribers also read the range.
      set(lastSelectedDateRangeAtom, range)
      set(dateRangeAtom, range)
      set(selectedDateIntervalAtom, DatePickerCodes.Selected)
    },
    cancel: () => set(selectedDateIntervalAtom, previousCode)
  })
})
