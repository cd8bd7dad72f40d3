import { atom } from 'jotai'
import { DatePickerCodes } from '../enums'
import { dateRangeAtom, lastSelectedDateRangeAtom, selectedDateIntervalAtom } from '../state/choiceAtoms'
import { setDatePickerBridge } from './datePickerBridge'

/** Puts a period in force. For a range of the agent's own it only gets the calendar ready, which applies one. */
export const choosePeriodAtom = atom(null, (get, set, code: DatePickerCodes) => {
  const former = get(selectedDateIntervalAtom)
  const last = get(lastSelectedDateRangeAtom)
  set(selectedDateIntervalAtom, code)
  if (code === DatePickerCodes.Selected) return set(dateRangeAtom, last)
  if (code !== DatePickerCodes.Custom) return set(dateRangeAtom, { days: Number(code) })
  setDatePickerBridge({
    ...last,
    apply(range) {
      // Whoever hears of the period reads its days, too.
      set(lastSelectedDateRangeAtom, range)
      set(dateRangeAtom, range)
      set(selectedDateIntervalAtom, DatePickerCodes.Selected)
    },
    leave: () => set(selectedDateIntervalAtom, former)
  })
})
