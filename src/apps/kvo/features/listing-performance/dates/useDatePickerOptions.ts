import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { useStore } from '../../../stores/StoreProvider'
import { DatePickerCodes, lpiDateFormatType, lpiYearFormatType } from '../constants'

export interface DatePickerOption {
  code: DatePickerCodes
  description: string
}

/** Formats a range, such as "1 Mar - 15 Mar 2026". */
export function getFormattedDate(start: string, end: string, locale: string): string {
  const format = (date: string, pattern: string) => formatISODateForCurrentLocale(date, pattern, locale)
  return `${format(start, lpiDateFormatType)} - ${format(end, `${lpiDateFormatType} ${lpiYearFormatType}`)}`
}

/** Returns the periods to choose from, with the last custom range. The component has to be an observer. */
export function useDatePickerOptions(): DatePickerOption[] {
  const { startDate, endDate } = useStore().listingPerformanceInsightsService.data.lastSelectedDateRange
  const { formatMessage, locale } = useLocalize()
  return [
    { code: DatePickerCodes.Past180Days, description: formatMessage({ id: 'datePicker.allTime' }) },
    { code: DatePickerCodes.Past60Days, description: formatMessage({ id: 'datePicker.past60Days' }) },
    { code: DatePickerCodes.Past30Days, description: formatMessage({ id: 'datePicker.past30Days' }) },
    { code: DatePickerCodes.Past7Days, description: formatMessage({ id: 'datePicker.past7Days' }) },
    { code: DatePickerCodes.Custom, description: formatMessage({ id: 'datePicker.custom' }) },
    ...(startDate && endDate
      ? [{ code: DatePickerCodes.Selected, description: getFormattedDate(startDate, endDate, locale) }]
      : [])
  ]
}
