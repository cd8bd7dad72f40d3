import {
  LEAD_MANAGEMENT,
  LISTING_CREATION,
  LISTING_CREATION_STEP1,
  LISTING_CREATION_STEP2,
  LISTING_CREATION_V3,
  LISTING_PREVIEW,
  SUBSCRIPTION,
  UNIFIED_LPI
} from '../../../base/navigation/screenNames'
import type { UserRecord } from '../../../base/user/UserRecord'

/** Data about a listing that the listings web page sends to the app. */
export interface RedirectionPayload {
  id?: string | number
  url?: string
  listingTitle?: string
}

export interface Redirection {
  /** Name of a route. The app may not have this route. */
  page: string
  params?: Record<string, unknown>
}

/** Returns the app's screens that the listings web page can open, by the key in the page's message. */
export function getRedirectionConfig(
  { id, url, listingTitle }: RedirectionPayload = {},
  user?: Pick<UserRecord, 'featureToggle'>
): Partial<Record<string, Redirection>> {
  const toggles = user?.featureToggle ?? {}
  const editor = toggles.isListingCreationV3App ? LISTING_CREATION : LISTING_CREATION_V3
  const products = {
    unifiedAdProductAppEnabled: toggles.isUnifiedAdProductAppEnabled,
    nkvPackageAppEnabled: toggles.isNkvPackageAppEnabled
  }
  const edit = { page: editor, params: { id, ...products } }
  const hasOldEditor = !toggles.isSunsetListingCreationV2AppEnabled
  return {
    createListing: { page: editor, params: products },
    editListing: edit,
    addListingLegacySBO: hasOldEditor ? { page: LISTING_CREATION_STEP1 } : edit,
    editListingLegacySBO: hasOldEditor ? { page: LISTING_CREATION_STEP2 } : edit,
    listingOverviewLegacySBO: { page: 'Listing', params: { screen: 'ListingOverview' } },
    subscriptionLegacySBO: { page: SUBSCRIPTION },
    listingReportingLegacySBO: { page: 'Listing', params: { listingId: id, screen: 'Report' } },
    leadManagementLegacySBO: { page: LEAD_MANAGEMENT, params: { listingId: id } },
    ...(url && {
      listingPreviewLegacySBO: { page: LISTING_PREVIEW, params: { url, listingTitle } },
      listingPerformanceInsights: { page: UNIFIED_LPI, params: { listingId: id } }
    })
  }
}
