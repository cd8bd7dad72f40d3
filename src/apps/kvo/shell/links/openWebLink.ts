import { agentProfileUrl } from '../../base/addresses/pageUrls'
import {
  AGENT_RATING_REVIEW,
  EDIT_PROFILE,
  LEADS,
  LIST,
  LISTING_PERFORMANCE,
  MARKET_WATCH_LIST_SCREEN,
  MARKET_WATCH_NOTIFICATIONS,
  MODAL_WEB_VIEW,
  NOTIFICATION_CENTER
} from '../../base/constants/screenNames'
import { isRatingAvailable } from '../../kit/links/availability'
import { linkStores } from '../../kit/links/linkStores'
import { openURL } from '../../kit/links/openURL'
import { DeeplinkScreens } from './routePatterns'
import { type LinkParameters, listed, mapLeadFilters, mapWatchlistNotificationsFilters } from './webLinks'

type Open = (parameters: LinkParameters, isNotification: boolean) => void

const openLeads: Open = (parameters, isNotification) => {
  const { leadId, listingId, source, watchlistId, downloadToken } = parameters
  if (linkStores.leads) linkStores.leads.isDeeplink = isNotification
  if (linkStores.downloadLeadsService) linkStores.downloadLeadsService.downloadToken = downloadToken
  openURL(
    LEADS,
    leadId
      ? { leadId, listingId, linkParamsSource: source, watchlistId }
      : { leadId: undefined, filters: mapLeadFilters(parameters) }
  )
}

const openListings =
  (queryFor: (ids: string[]) => object): Open =>
  ({ listingIds }) => {
    const ids = listed(listingIds).flatMap(id => id.trim() || [])
    setTimeout(() => openURL(LIST, listingIds ? { queryParams: queryFor(ids) } : undefined), 50)
  }

const openRatings =
  (isAllFilterSelected: boolean): Open =>
  ({ screen: _, ...additionalParams }) => {
    if (!isRatingAvailable()) return
    if (linkStores.agentRatingReview) linkStores.agentRatingReview.isAllFilterSelected = isAllFilterSelected
    openURL(AGENT_RATING_REVIEW, { entrySource: 'ARR-notification', additionalParams })
  }

const openMarketWatch: Open = parameters => {
  const { watchlistId } = parameters
  const filters = mapWatchlistNotificationsFilters(parameters)
  if (watchlistId) openURL(MARKET_WATCH_NOTIFICATIONS, { watchlistId, filters, isDeeplink: true })
  else openURL(MARKET_WATCH_LIST_SCREEN)
}

const openPerformance: Open = ({ listingIds }) => {
  const id = Number(listingIds)
  if (id) openURL(LISTING_PERFORMANCE, { listing: { id }, listingId: id, isCalledViaDeepLink: true })
}

const openProfile: Open = () => {
  const uri = agentProfileUrl(linkStores.appState.locale)
  if (uri) openURL(MODAL_WEB_VIEW, { uri, pullToRefreshDisabled: true, isRemoveHeader: true })
}

const screens = new Map<string | undefined, Open>([
  [DeeplinkScreens.LeadsManagement, openLeads],
  [DeeplinkScreens.AgentFeedbackAppealedReviews, openRatings(false)],
  [DeeplinkScreens.AgentFeedbackAllReviews, openRatings(true)],
  [DeeplinkScreens.ListingManagement, openListings(ids => ({ 'listing_id[]': ids }))],
  [DeeplinkScreens.ListingManagementV3, openListings(ids => ({ listingId: ids.join(',') }))],
  [DeeplinkScreens.MarketWatch, openMarketWatch],
  [DeeplinkScreens.Notifications, () => openURL(NOTIFICATION_CENTER)],
  [DeeplinkScreens.Account, () => openURL(EDIT_PROFILE)],
  [DeeplinkScreens.AccountAgentVerification, () => openURL(EDIT_PROFILE, { scrollToAgentVerification: true })],
  [DeeplinkScreens.ListingPerformance, openPerformance],
  [DeeplinkScreens.AgentProfileV3, openProfile]
])

/** Follows a link to a marketplace site. */
export const openWebLink: Open = (parameters, isNotification) =>
  screens.get(parameters.screen)?.(parameters, isNotification)
