import { Platform } from 'react-native'

/** Where an agent acts on listings and slots, with the origin that services are told, before and behind the platform. */
const origins = {
  /** One listing, or an ad product of it, in the listings. */
  listing: ['listing-management-mobile-', '-single'],
  renewal: ['listing-management-mobile-', '-auto'],
  /** A listing, or an ad product of it, from its performance. */
  performance: ['listing-management-performance-mobile-', '-single'],
  performanceRenewal: ['listing-management-performance-mobile-', '-auto'],
  editor: ['listing-creation-mobile-', ''],
  autoRepost: ['mobile-', '-single'],
  bulk: ['mobile-', '-bulk'],
  featuredAgent: ['featured-agent-booking-mobile-', ''],
  campaign: ['promoted-listing-mobile-', '']
} as const

export type ActionPlace = keyof typeof origins

/** The origin for what is done to listings that a notification has opened. */
const fromNotification: Partial<Record<ActionPlace, string>> = {
  renewal: '-notification-auto',
  performanceRenewal: '-notification-auto',
  bulk: '-notification-bulk',
  featuredAgent: undefined,
  campaign: undefined
}

/** What services are told of the place in which an agent acts. The flag is `isDisplayedListingFromNotification`. */
export function originOf(place: ActionPlace, isFromNotification = false): string {
  const [before, behind] = origins[place]
  const notification = place in fromNotification ? fromNotification[place] : '-notification-single'
  return isFromNotification && notification
    ? `mobile-${Platform.OS}${notification}`
    : `${before}${Platform.OS}${behind}`
}
