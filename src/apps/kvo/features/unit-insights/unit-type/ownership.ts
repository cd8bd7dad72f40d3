import { SsdStatus, Tenure } from '../data/records'
import { ValuationUnitEstimateService } from '../valuation/ValuationUnitEstimateService'

const DAY = 24 * 60 * 60 * 1000

interface TimeLeft {
  years: number
  months: number
  days: number
}

/** Returns the full years and months until a date, or the days if it is less than a month away. */
export function calculateTimeLeft(date: Date | string): TimeLeft {
  const target = new Date(date)
  const now = new Date()
  const days = Math.max(0, Math.ceil((target.getTime() - now.getTime()) / DAY))
  const isMonthBegun = target.getDate() < now.getDate()
  const months =
    (target.getFullYear() - now.getFullYear()) * 12 + target.getMonth() - now.getMonth() - Number(isMonthBegun)
  if (days < 30 || months < 1) return { years: 0, months: 0, days }
  return { years: Math.floor(months / 12), months: months % 12, days: 0 }
}

/** Returns whether the seller's stamp duty still applies. */
export const shouldShowSSDItem = (status?: string | null, date?: Date | string | null): boolean =>
  status !== SsdStatus.Complete && date != null && new Date(date).getTime() > Date.now()

export const getTenureType = (code?: string | null): Tenure => (code === 'L' ? Tenure.Leasehold : Tenure.Freehold)

/** Parses a tenure such as "99-year leasehold". Returns undefined if the text contains none. */
export function tenureOf(words?: string | null): Tenure | undefined {
  const code = ValuationUnitEstimateService.mapTenureType(words)
  return code && getTenureType(code)
}
