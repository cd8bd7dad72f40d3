import { useState } from 'react'
import { lastDays } from './days'
import { getCalendarNames } from './getCalendarNames'
import { readDate } from './readDate'

/** Age of the oldest statistics that are available, in days. */
const DAYS_KEPT = 180

/** The date range that an agent selects on a calendar, which may be a single day. The initial dates are YYYY-MM-DD. */
export function useDateRange(startDate?: string | null, endDate?: string | null) {
  const [names] = useState(() => getCalendarNames())
  const [selectedDates, setSelection] = useState(() =>
    [startDate, endDate].flatMap(day => readDate(day)?.toDate() ?? [])
  )
  const [limits] = useState(() => {
    const days = lastDays(DAYS_KEPT)
    return { minDate: readDate(days[0])?.toDate(), maxDate: readDate(days.at(-1))?.toDate() }
  })
  const [start, end] = selectedDates
  return {
    start,
    end,
    clear: () => setSelection([]),
    calendar: {
      standalone: true,
      dateRange: true,
      onlyCurrentMonthVisible: true,
      names,
      selectedDates,
      onDatesChange: setSelection,
      ...limits
    }
  }
}
