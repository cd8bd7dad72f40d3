import { lateTexts } from '@core/translations/lateTexts'
import { ListingCreationTranslation } from './ListingCreationTranslation'

const fetchTexts = lateTexts(ListingCreationTranslation.namespace, {
  en: async () => (await import('./texts/en')).en,
  th: async () => (await import('./texts/th')).th
})

/** The flow with its texts, for a flavour's late screen. */
export async function fetchListingCreation() {
  const [{ ListingCreationNavigator }] = await Promise.all([
    import('./flow/ListingCreationNavigator'),
    fetchTexts(),
    // What follows a post may have cost credits: it must not be missing then, as after a new release.
    import('./posting/feedback/PostedListingAlerts')
  ])
  return ListingCreationNavigator
}
