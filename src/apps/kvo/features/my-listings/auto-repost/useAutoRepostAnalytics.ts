import { ADPRODUCT_CATEGORY_AUTOREPOST } from '../../../base/analytics/listingEvents'
import { AutoRepostAnalyticsMapper } from '../../../base/analytics/mappers/AutoRepostAnalyticsMapper'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import type { Listing } from '../../../stores/listings/Listing'

type EventDetails = Parameters<AutoRepostAnalyticsMapper['map']>[0]

/** Tracks what the agent does with the listing's auto-repost. */
export function useAutoRepostAnalytics(listing: Listing) {
  const { adproductAnalytics } = useAnalytics()
  return (action: string, details: EventDetails) =>
    adproductAnalytics.sendAnalytics(
      ADPRODUCT_CATEGORY_AUTOREPOST,
      action,
      new AutoRepostAnalyticsMapper({ listing }).map(details)
    )
}
