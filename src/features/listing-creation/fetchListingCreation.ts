import { lazyTexts } from '@core/translations/lazyTexts'
import { ListingCreationTranslation } from './ListingCreationTranslation'

const fetchTexts = lazyTexts(ListingCreationTranslation.namespace, {
  en: async () => (await import('./texts/en')).en,
  th: async () => (await import('./texts/th')).th
})

/** Loads the editor and its translations, for the lazy-loaded screens of Kelvaro and Sembrio. */
export async function fetchListingCreation() {
  const [{ ListingCreationNavigator }] = await Promise.all([
    import('./flow/ListingCreationNavigator'),
    fetchTexts(),
    // Load this chunk now: after a new release it may be gone, and the agent would miss the messages after a paid post.
    import('./posting/feedback/PostedListingAlerts')
  ])
  return ListingCreationNavigator
}
