import { lazyComponent } from '@vimble/foundation/lazyComponent'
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

const DatePicker = lazyComponent(async () => (await import('./DatePickerScreen')).DatePickerScreen)

/** Feature module of the date picker. Its texts include those of the performance chart and the price insights. */
export const performanceDates: Feature = {
  texts: { en, th },
  rootScreens: { [LISTING_PERFORMANCE_DATE_PICKER]: { component: DatePicker, title: 'datepicker.header' } }
}
