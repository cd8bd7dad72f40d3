import { type DateValue, readDate } from '@core/dates/readDate'
import { type SelectedSchedules, TIME_FORMAT } from '../../dates/autoRepost'
import { BaseMapper, eventPayLoadOf } from './BaseMapper'

/** Always formats in English, whatever the agent's language. */
const format = (date: DateValue | undefined, pattern: string) => readDate(date)?.locale('en').format(pattern)

const scheduleOf = (selected: SelectedSchedules) =>
  Object.entries(selected)
    .flatMap(([day, times]) => (times?.scheduleTimes ?? []).map(time => `${day} ${format(time, TIME_FORMAT)}`))
    .join(', ')

export class AutoRepostAnalyticsMapper extends BaseMapper {
  map(
    repost: {
      day?: string
      selectTime?: DateValue
      selectedSchedules?: SelectedSchedules
      startDate?: DateValue
      endDate?: DateValue
      creditForecast?: number
      creditsUsed?: number
    } = {}
  ) {
    const { day, selectTime, selectedSchedules, startDate, endDate, creditForecast, creditsUsed } = repost
    const properties = {
      ...this.listingProperties,
      day,
      selectTime: format(selectTime, TIME_FORMAT),
      schedule: selectedSchedules && scheduleOf(selectedSchedules),
      ...(startDate &&
        endDate && { startDate: format(startDate, 'DD MMM YYYY'), endDate: format(endDate, 'DD MMM YYYY') }),
      creditForecast: creditForecast || undefined,
      creditsUsed
    }
    return { ...this.listingBasePayload, ...eventPayLoadOf(properties) }
  }
}
