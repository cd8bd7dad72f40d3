import { dayjs } from '@core/dates/dayjs'
import { toDay } from '@core/dates/days'
import { toMarketTime } from '@core/dates/marketClock'
import { readDate } from '@core/dates/readDate'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { Calendar } from '../../../kit/date/Calendar'
import type { DateRange } from '../records'
import { DatePickerFooter } from './DatePickerFooter'
import { DatePickerHeader } from './DatePickerHeader'

interface DatePickerProps extends DateRange {
  /** How many months after the current one are shown. */
  futureScrollRange: number
}

/** How many days back the agent can go: as many as in the longest preset. */
const maxDaysBack = 180

/**
 * Calendar for selecting a date range. The first press selects the start, the second one the end. A press before the
 * start begins a new range.
 */
export function DatePicker({ futureScrollRange, ...initialRange }: DatePickerProps) {
  const [{ startDate, endDate }, setRange] = useState<DateRange>(initialRange)
  const today = toMarketTime(dayjs()).startOf('day')
  const last = futureScrollRange > 0 ? today.add(futureScrollRange, 'month').endOf('month').startOf('day') : today
  const start = readDate(startDate)
  return (
    <>
      <DatePickerHeader />
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 16 }}>
        <Calendar
          id="lpi-calendar"
          opensAt={readDate(initialRange.endDate)}
          start={start}
          end={readDate(endDate)}
          minimum={today.subtract(maxDaysBack, 'day')}
          maximum={last}
          onPressDay={day => {
            const isEnd = start && !endDate && !day.isBefore(start, 'day')
            setRange(isEnd ? { startDate, endDate: toDay(day) } : { startDate: toDay(day) })
          }}
        />
      </ScrollView>
      <DatePickerFooter dateRange={{ startDate, endDate }} clearDateRange={() => setRange({})} />
    </>
  )
}
