import { lazyTexts } from '@core/translations/lazyTexts'
import { UnifiedLPITranslation } from './UnifiedLPITranslation'

const fetchTexts = lazyTexts(UnifiedLPITranslation.namespace, {
  en: async () => (await import('./texts/en')).en,
  th: async () => (await import('./texts/th')).th
})

/** Loads the insights with their texts, for a flavour's lazy-loaded screen. */
export async function fetchUnifiedLPI() {
  const [{ UnifiedLPINavigator }] = await Promise.all([import('./UnifiedLPINavigator'), fetchTexts()])
  return UnifiedLPINavigator
}

/** Loads the calendar, which is the route "UnifiedLPIDatePicker" in the flavour's root stack. */
export async function fetchUnifiedLPIDatePicker() {
  const [{ UnifiedLPIDatePickerScreen }] = await Promise.all([
    import('./period/UnifiedLPIDatePickerScreen'),
    fetchTexts()
  ])
  return UnifiedLPIDatePickerScreen
}
