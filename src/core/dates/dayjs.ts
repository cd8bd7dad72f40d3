import { onLanguageChange } from '@core/translations/appLocale'
import dayjs from 'dayjs'
import thai from 'dayjs/locale/th'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import relativeTime from 'dayjs/plugin/relativeTime'

dayjs.extend(customParseFormat)
dayjs.extend(relativeTime)
// In dayjs, the short Thai names of weekdays are as long as the full ones. Weeks start on Sunday in both languages.
dayjs.locale({ ...thai, weekdaysShort: thai.weekdaysMin }, undefined, true)
onLanguageChange(language => dayjs.locale(language))

export type { Dayjs } from 'dayjs'
/** dayjs in the app's language. Parse dates with `readDate`, and format them with `formatDate`. */
export { dayjs }
