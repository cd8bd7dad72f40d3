import { formatDate as format } from '@core/dates/formatDate'
import type { DateValue } from '@core/dates/readDate'

/** Formats a date in the agent's language, such as "05 Jan 2026". */
export const formatDate = (date: DateValue | null | undefined): string => format(date, 'DD MMM YYYY')
