import { lazyTexts } from '@core/translations/lazyTexts'
import { UnifiedLPITranslation } from './UnifiedLPITranslation'

const fetchTexts = lazyTexts(UnifiedLPITranslation.namespace, {
  en: async () => (await import('./texts/en')).en,
  th: async () => (await import('./texts/th')).th
})

/** Loads the performance insights and their translations, for the lazy-loaded screens of Kelvaro and Sembrio. */
export async function fetchUnifiedLPI() {
  const [{ UnifiedLPINavigator }] = await Promise.all([import('./UnifiedLPINavigator'), fetchTexts()])
  return UnifiedLPINavigator
}

/** Loads the calendar for custom ranges. It is the route "UnifiedLPIDatePicker" of the app's root stack. */
export async function fetchUnifiedLPIDatePicker() {
  const [{ UnifiedLPIDatePickerScreen }] = await Promise.all([
    import('./period/UnifiedLPIDatePickerScreen'),
    fetchTexts()
  ])
  return UnifiedLPIDatePickerScreen
}
