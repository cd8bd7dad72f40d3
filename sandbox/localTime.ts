import type { Country } from './data/types'

const hoursAhead: Record<Country, number> = { sg: 8, my: 8, th: 7 }

/** Returns the local time without a time zone, such as "2026-06-15T09:30:00". */
export const localTime = (time: number | string | Date, country: Country): string =>
  new Date(new Date(time).getTime() + hoursAhead[country] * 3600_000).toISOString().slice(0, 19)

/** Converts local time to a timestamp. A space may replace the "T". */
export const fromLocalTime = (text: string, country: Country): number =>
  Date.parse(`${text.replace(' ', 'T')}${text.length > 10 ? '' : 'T00:00:00'}Z`) - hoursAhead[country] * 3600_000
