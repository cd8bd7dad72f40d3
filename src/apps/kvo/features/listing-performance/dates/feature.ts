import { late } from '@vimble/foundation/late'
import { LISTING_PERFORMANCE_DATE_PICKER } from '../../../base/constants/screenNames'
import type { Feature } from '../../../kit/Feature'
import { en } from './texts/en'
import { th } from './texts/th'

type SectionTexts = typeof en
declare module '../../../base/texts/Texts' {
  interface Texts extends SectionTexts {}
}
declare module '../../../base/navigation/Routes' {
  interface Routes {
    [LISTING_PERFORMANCE_DATE_PICKER]: undefined
  }
}

const DatePicker = late(async () => (await import('./DatePickerScreen')).DatePickerScreen)

/** The days that a listing's performance is shown for, with the texts of its graph and its price. */
export const performanceDates: Feature = {
  texts: { en, th },
  rootScreens: { [LISTING_PERFORMANCE_DATE_PICKER]: { component: DatePicker, title: 'datepicker.header' } }
}
