import { marketDay } from '../../../base/dates/marketTime'
import { NO_MOP, NO_SSD } from './filterValues'

/** Maximum number of months until the stamp duty or occupation period ends, by status. `LONG` has no maximum. */
const monthsLeft: Record<string, number> = {
  '<1 month left': 1,
  '<3 months left': 3,
  '<6 months left': 6,
  '<1 year left': 12
}
const LONG = '>=1 year left'

export const statusOptions = (none: typeof NO_SSD | typeof NO_MOP) => [none, ...Object.keys(monthsLeft), LONG]

export const today = (): string => marketDay()

function startOf(status?: string): string {
  if (status === LONG) return marketDay(12)
  return status && monthsLeft[status] ? marketDay() : ''
}

const endOf = (status?: string): string => {
  const months = status && monthsLeft[status]
  return months ? marketDay(months) : ''
}

// These functions return an empty string for "No SSD" and "No MOP", which aren't in `monthsLeft`.
export const calculateSsdDateFromStatus = startOf
export const calculateSsdDateToFromStatus = endOf
export const calculateMopDateFromStatus = startOf
export const calculateMopDateToFromStatus = endOf
