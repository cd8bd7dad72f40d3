import dayjs from 'dayjs'
import thai from 'dayjs/locale/th'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import relativeTime from 'dayjs/plugin/relativeTime'
import { followDateLanguage } from './dateLanguage'

dayjs.extend(customParseFormat)
dayjs.extend(relativeTime)
// The library has two sets of whole names there. Weeks begin on Sunday in both languages.
dayjs.locale({ ...thai, weekdaysShort: thai.weekdaysMin }, undefined, true)
followDateLanguage(language => dayjs.locale(language))

export type { Dayjs } from 'dayjs'
/** The date library in the app's language. Dates come in through `readDate` and go out through `formatDate`. */
export { dayjs }
