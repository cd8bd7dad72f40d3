import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import type { ModuleDate } from '../sign-in/documents'

const week = 7 * 24 * 3600 * 1000
const inMilliseconds = (date: ModuleDate) => (typeof date === 'number' ? date * 1000 : Date.parse(date))

/** Returns whether a date is less than seven days ago. */
export const isNew = (date: ModuleDate): boolean => Date.now() < inMilliseconds(date) + week

export const toDurationDate = (date: ModuleDate): string =>
  formatISODateForCurrentLocale(inMilliseconds(date), 'DD MMM YYYY', 'en')
