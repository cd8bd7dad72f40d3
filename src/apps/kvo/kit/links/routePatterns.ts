/** Names of the screens in deep links. */
export const DeeplinkScreens = {
  // Short links, such as "/listing?status_code=ACT"
  Listings: 'listing',
  EditListing: 'editlisting',
  CreateListing: 'createlisting',
  FeaturedAgent: 'fa',
  EmailApp: 'mailapp',
  NotificationSettings: 'open-notifications-settings',

  // Links to pages of the marketplace sites, which the app opens as screens
  LeadsManagement: 'lead-management',
  AgentFeedbackAppealedReviews: 'appealed-reviews',
  AgentFeedbackAllReviews: 'all-reviews',
  ListingManagement: 'listing_management',
  ListingManagementV3: 'listing-management',
  MarketWatch: 'market-watch',
  Notifications: 'notifications',
  Account: 'account',
  AccountAgentVerification: 'account#agent-verification',
  ListingPerformance: 'listing-performance',
  AgentProfileV3: 'profile'
} as const

export const LMP_SCREEN_LINK = '/:screen?*'
export const EDIT_LISTING_SCREEN = '/:screen/:listingId*'
export const CREATE_LISTING_SCREEN = '/:screen*'
export const FA_SCREEN_LINK = '/:screen?*'
export const MARKET_WATCH = '/:screen*'
export const COMMANDS = '*/command=:command'

export interface RouteMatch {
  screen?: string
  listingId?: string
  command?: string
  /** Text matched by the pattern's `*`. */
  _?: string
}

const patterns = [
  LMP_SCREEN_LINK,
  EDIT_LISTING_SCREEN,
  CREATE_LISTING_SCREEN,
  FA_SCREEN_LINK,
  MARKET_WATCH,
  COMMANDS
].map(pattern => {
  const source = pattern
    .replace('?', '\\?')
    .replace('*', '(?<_>.*)')
    .replace(/:(\w+)/g, '(?<$1>[\\w~ %-]+)')
  return new RegExp(`^${source}$`, 's')
})

/** Returns the named groups of the first pattern that matches the link. */
export function urlPattern(link: string): RouteMatch | undefined {
  for (const pattern of patterns) {
    const match = pattern.exec(link)
    if (match) return { ...match.groups }
  }
  return undefined
}
