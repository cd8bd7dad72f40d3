import { lazyTexts } from '@core/translations/lazyTexts'
import { ListingCreationTranslation } from './ListingCreationTranslation'

const fetchTexts = lazyTexts(ListingCreationTranslation.namespace, {
  en: async () => (await import('./texts/en')).en,
  th: async () => (await import('./texts/th')).th
})

/** Loads the flow with its texts, for a flavour's lazy-loaded screen. */
export async function fetchListingCreation() {
  const [{ ListingCreationNavigator }] = await Promise.all([
    import('./flow/ListingCreationNavigator'),
    fetchTexts(),
    // Load this now: after a paid post, it must not be missing, as it could be after a new release.
    import('./posting/feedback/PostedListingAlerts')
  ])
  return ListingCreationNavigator
}
