import type { Country } from '../data/types'
import { localTime } from '../localTime'

/** Returns the local date, such as "2026-06-15". */
export const localDay = (time: number | string | Date, country: Country) => localTime(time, country).slice(0, 10)
