import { lazyTexts } from '@core/translations/lazyTexts'
import { ListingOverviewTranslation } from './ListingOverviewTranslation'

const fetchTexts = lazyTexts(ListingOverviewTranslation.namespace, {
  en: async () => (await import('./texts/en')).en,
  th: async () => (await import('./texts/th')).th
})

/** Loads the listing overview and its translations, for the lazy-loaded screens of Kelvaro and Sembrio. */
export async function fetchListingOverview() {
  const [{ ListingOverviewNavigator }] = await Promise.all([import('./ListingOverviewNavigator'), fetchTexts()])
  return ListingOverviewNavigator
}
