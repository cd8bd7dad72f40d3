import type { Country } from '../data/types'
import { localTime } from '../localTime'

/** The day that calendars of the country show, "2026-06-15". */
export const localDay = (time: number | string | Date, country: Country) => localTime(time, country).slice(0, 10)
