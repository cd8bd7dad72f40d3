import { LIST } from '../../base/constants/screenNames'
import type { Links } from '../../kit/Feature'
import { type LinkParameters, splitList } from '../../kit/links/LinkParameters'
import { openURL } from '../../kit/links/openURL'
import { first, type Query } from '../../kit/links/parseQuery'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import root from '../../stores/AppStore'

const openListings =
  (queryFor: (ids: string[]) => Query) =>
  ({ listingIds }: LinkParameters) => {
    const ids = splitList(listingIds).flatMap(id => id.trim() || [])
    setTimeout(() => openURL(LIST, listingIds ? { queryParams: queryFor(ids) } : undefined), 50)
  }

export const links: Links = {
  short: {
    [DeeplinkScreens.Listings]: (query, _, isNotification) => {
      const { listings } = root
      listings.isPressedOnNotification = isNotification
      listings.currentCampaign = first(query.campaign)
      openURL(LIST, { queryParams: query })
    }
  },
  pages: {
    [DeeplinkScreens.ListingManagement]: openListings(ids => ({ 'listing_id[]': ids })),
    [DeeplinkScreens.ListingManagementV3]: openListings(ids => ({ listingId: ids.join(',') }))
  },
  screens: { [LIST]: {} }
}
