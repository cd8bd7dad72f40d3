import { useState } from 'react'
import { lastDays } from './days'
import { getCalendarNames } from './getCalendarNames'
import { readDate } from './readDate'

/** As far back as figures are kept, in days. */
const DAYS_KEPT = 180

/** The days that an agent marks on a calendar, a single one included. It begins with a range as YYYY-MM-DD. */
export function useDateRange(startDate?: string | null, endDate?: string | null) {
  const [names] = useState(() => getCalendarNames())
  const [selectedDates, setSelection] = useState(() =>
    [startDate, endDate].flatMap(day => readDate(day)?.toDate() ?? [])
  )
  const [reach] = useState(() => {
    const days = lastDays(DAYS_KEPT)
    return { minDate: readDate(days[0])?.toDate(), maxDate: readDate(days.at(-1))?.toDate() }
  })
  const [start, end] = selectedDates
  return {
    start,
    end,
    clear: () => setSelection([]),
    /** Properties of a `Calendar`. */
    calendar: {
      standalone: true,
      dateRange: true,
      onlyCurrentMonthVisible: true,
      names,
      selectedDates,
      onDatesChange: setSelection,
      ...reach
    }
  }
}
