import { formatDate as format } from '@core/dates/formatDate'
import type { DateValue } from '@core/dates/readDate'

/** A day as listings, packages and credits show it, in the agent's language. */
export const formatDate = (date: DateValue | null | undefined): string => format(date, 'DD MMM YYYY')
