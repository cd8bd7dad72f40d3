import { onLanguageChange } from '@core/translations/appLocale'
import dayjs from 'dayjs'
import thai from 'dayjs/locale/th'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import relativeTime from 'dayjs/plugin/relativeTime'

dayjs.extend(customParseFormat)
dayjs.extend(relativeTime)
// Use the shortest Thai names of weekdays, since dayjs's "short" ones are as long as the full ones.
dayjs.locale({ ...thai, weekdaysShort: thai.weekdaysMin }, undefined, true)
onLanguageChange(language => dayjs.locale(language))

export type { Dayjs } from 'dayjs'
/** dayjs in the app's language. Parse dates with `readDate`, and format them with `formatDate`. */
export { dayjs }
