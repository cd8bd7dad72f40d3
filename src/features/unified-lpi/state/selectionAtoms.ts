import { daysBetween, lastDays } from '@core/dates/days'
import { atom } from 'jotai'
import type { DateRange, LpiFeedback } from '../data/records'
import { DatePickerCodes, OverviewCards } from '../enums'

/** Metric that the agent has selected. */
export const selectedCardAtom = atom<OverviewCards>(OverviewCards.Views)
export const selectedDateIntervalAtom = atom<DatePickerCodes>(DatePickerCodes.Past30Days)

/** The custom range that the agent selected last. */
export const lastSelectedDateRangeAtom = atom<DateRange>({ startDate: null, endDate: null })

const appliedRangeAtom = atom<{ days: number } | DateRange>({ days: 30 })

/** Date range of the displayed data. Doesn't change until the agent has applied another range. */
export const dateRangeAtom = atom(
  (get): DateRange => {
    const range = get(appliedRangeAtom)
    if (!('days' in range)) return range
    const days = lastDays(range.days)
    return { startDate: days[0]!, endDate: days.at(-1)! }
  },
  (_get, set, range: { days: number } | DateRange) => set(appliedRangeAtom, range)
)

/** All days of the current range. Empty if one of its ends is missing. */
export const currentDaysAtom = atom(get => {
  const { startDate, endDate } = get(dateRangeAtom)
  return startDate && endDate ? daysBetween(startDate, endDate) : []
})

export const showDateSelectorModalAtom = atom(false)
export const showOverviewExplainerAtom = atom(false)
export const showFeedbackModalAtom = atom(false)
export const feedbackAtom = atom<LpiFeedback>({ comment: '' })
