import { Platform } from 'react-native'

/**
 * Prefix and suffix of each origin, with the platform's name in between. Origins tell the services, for their logs,
 * where in the app an action was started.
 */
const origins = {
  /** Prefix and suffix for actions on a listing or one of its ad products, on the Listings tab. */
  listing: ['listing-management-mobile-', '-single'],
  renewal: ['listing-management-mobile-', '-auto'],
  /** Prefix and suffix for actions on a listing or one of its ad products, on the performance page. */
  performance: ['listing-management-performance-mobile-', '-single'],
  performanceRenewal: ['listing-management-performance-mobile-', '-auto'],
  editor: ['listing-creation-mobile-', ''],
  autoRepost: ['mobile-', '-single'],
  bulk: ['mobile-', '-bulk'],
  featuredAgent: ['featured-agent-booking-mobile-', ''],
  campaign: ['promoted-listing-mobile-', '']
} as const

export type ActionPlace = keyof typeof origins

/**
 * Suffixes of the origin for listings opened from a notification. Places that are missing here use
 * "-notification-single". Places set to undefined keep their usual origin.
 */
const fromNotification: Partial<Record<ActionPlace, string>> = {
  renewal: '-notification-auto',
  performanceRenewal: '-notification-auto',
  bulk: '-notification-bulk',
  featuredAgent: undefined,
  campaign: undefined
}

/**
 * Returns the origin to send with an action, which tells the service where in the app the action was started. For
 * `isFromNotification`, pass `isDisplayedListingFromNotification` of the listings store.
 */
export function originOf(place: ActionPlace, isFromNotification = false): string {
  const [before, behind] = origins[place]
  const notification = place in fromNotification ? fromNotification[place] : '-notification-single'
  return isFromNotification && notification
    ? `mobile-${Platform.OS}${notification}`
    : `${before}${Platform.OS}${behind}`
}
