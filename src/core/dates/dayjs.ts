import { followLanguage } from '@core/translations/appLocale'
import dayjs from 'dayjs'
import thai from 'dayjs/locale/th'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import relativeTime from 'dayjs/plugin/relativeTime'

dayjs.extend(customParseFormat)
dayjs.extend(relativeTime)
// The library has two sets of whole names there. Weeks begin on Sunday in both languages.
dayjs.locale({ ...thai, weekdaysShort: thai.weekdaysMin }, undefined, true)
followLanguage(language => dayjs.locale(language))

export type { Dayjs } from 'dayjs'
/** The date library in the app's language. Dates come in through `readDate` and go out through `formatDate`. */
export { dayjs }
