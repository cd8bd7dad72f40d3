import {
  EDIT_LISTING,
  EDIT_LISTING_LOCATION,
  EDIT_LISTING_SUMMARY,
  FEATURED_AGENT,
  LIST
} from '../../base/constants/screenNames'
import { isFeaturedAgentAvailable } from '../../kit/links/availability'
import { linkStores } from '../../kit/links/linkStores'
import { openURL } from '../../kit/links/openURL'
import { first, parseQuery, type Query } from '../../kit/links/parseQuery'
import { DeeplinkScreens, type RouteMatch } from './routePatterns'

export function parseFeatureAgentCondition({ parsedParams }: { parsedParams: Query }): void {
  if (!isFeaturedAgentAvailable()) return
  const { tab, query, objectId, slotType } = parsedParams
  openURL(FEATURED_AGENT, { tabKey: first(tab)?.toUpperCase() ?? '', query, objectId, slotType })
}

type Open = (query: Query, match: RouteMatch, isNotification: boolean) => void

const openListings: Open = (query, _, isNotification) => {
  if (linkStores.listings) {
    linkStores.listings.isPressedOnNotification = isNotification
    linkStores.listings.currentCampaign = first(query.campaign)
  }
  openURL(LIST, { queryParams: query })
}

const openListing: Open = (_, { listingId }) => {
  if (listingId) openURL(EDIT_LISTING, { route: EDIT_LISTING_SUMMARY, listing: { id: listingId } })
}

const screens = new Map<string | undefined, Open>([
  [DeeplinkScreens.Listings, openListings],
  [DeeplinkScreens.EditListing, openListing],
  [DeeplinkScreens.CreateListing, () => openURL(EDIT_LISTING, { route: EDIT_LISTING_LOCATION })],
  [DeeplinkScreens.FeaturedAgent, parsedParams => parseFeatureAgentCondition({ parsedParams })]
])

/** Follows a short link such as "/listing?status_code=ACT". */
export const openRouteLink = (match: RouteMatch, isNotification: boolean): void =>
  screens.get(match.screen)?.(parseQuery(match._ ?? ''), match, isNotification)
