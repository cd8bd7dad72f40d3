import { Platform } from 'react-native'

/** Origins that the services log for an agent's actions: the text before and after the platform. */
const origins = {
  /** A listing or one of its ad products, on the Listings tab. */
  listing: ['listing-management-mobile-', '-single'],
  renewal: ['listing-management-mobile-', '-auto'],
  /** A listing or one of its ad products, on the performance page. */
  performance: ['listing-management-performance-mobile-', '-single'],
  performanceRenewal: ['listing-management-performance-mobile-', '-auto'],
  editor: ['listing-creation-mobile-', ''],
  autoRepost: ['mobile-', '-single'],
  bulk: ['mobile-', '-bulk'],
  featuredAgent: ['featured-agent-booking-mobile-', ''],
  campaign: ['promoted-listing-mobile-', '']
} as const

export type ActionPlace = keyof typeof origins

/** Origins for listings opened from a notification. Undefined keeps the usual one. */
const fromNotification: Partial<Record<ActionPlace, string>> = {
  renewal: '-notification-auto',
  performanceRenewal: '-notification-auto',
  bulk: '-notification-bulk',
  featuredAgent: undefined,
  campaign: undefined
}

/** Returns the origin to send with an action. The flag is `isDisplayedListingFromNotification`. */
export function originOf(place: ActionPlace, isFromNotification = false): string {
  const [before, behind] = origins[place]
  const notification = place in fromNotification ? fromNotification[place] : '-notification-single'
  return isFromNotification && notification
    ? `mobile-${Platform.OS}${notification}`
    : `${before}${Platform.OS}${behind}`
}
