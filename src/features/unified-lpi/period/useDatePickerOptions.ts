import { formatDate } from '@core/dates/formatDate'
import { useAtomValue } from 'jotai'
import type { DateRange } from '../data/records'
import { DatePickerCodes } from '../enums'
import { lastSelectedDateRangeAtom } from '../state/selectionAtoms'
import { useTexts } from '../texts/useTexts'

export interface DateOption {
  code: DatePickerCodes
  description: string
}

/** Formats a range, such as "3 Mar - 9 Mar 2026". Returns an empty string if one end is missing. */
function describeRange({ startDate, endDate }: DateRange): string {
  if (!startDate || !endDate) return ''
  const isOneYear = startDate.slice(0, 4) === endDate.slice(0, 4)
  return `${formatDate(startDate, isOneYear ? 'D MMM' : 'D MMM YYYY')} - ${formatDate(endDate, 'D MMM YYYY')}`
}

/** Returns the periods that the agent can select. */
export function useDatePickerOptions(): DateOption[] {
  const t = useTexts()
  const customRange = describeRange(useAtomValue(lastSelectedDateRangeAtom))
  return [
    { code: DatePickerCodes.Past180Days, description: t('datePicker.allTime') },
    { code: DatePickerCodes.Past60Days, description: t('datePicker.past60Days') },
    { code: DatePickerCodes.Past30Days, description: t('datePicker.past30Days') },
    { code: DatePickerCodes.Past7Days, description: t('datePicker.past7Days') },
    { code: DatePickerCodes.Custom, description: t('datePicker.custom') },
    ...(customRange ? [{ code: DatePickerCodes.Selected, description: customRange }] : [])
  ]
}
