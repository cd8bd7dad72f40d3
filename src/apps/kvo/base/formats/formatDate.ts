import { formatDate as format } from '@core/dates/formatDate'
import type { DateValue } from '@core/dates/readDate'

/** Formats the date of a listing, package or credits in the agent's language. */
export const formatDate = (date: DateValue | null | undefined): string => format(date, 'DD MMM YYYY')
