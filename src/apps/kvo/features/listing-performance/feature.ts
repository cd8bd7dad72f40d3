import { LISTING_PERFORMANCE } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { openURL } from '../../kit/links/openURL'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import type { ListingPerformanceInsightsService } from './ListingPerformanceInsightsService'

declare module '../../stores/Stores' {
  interface Stores {
    listingPerformanceInsightsService: ListingPerformanceInsightsService
  }
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [LISTING_PERFORMANCE]: { listing?: { id: number }; listingId: number; isCalledViaDeepLink?: boolean }
  }
}

/** The parameters for the listing that a link names, if it names one. */
function linkedListing(id: number) {
  return id ? { listing: { id }, listingId: id, isCalledViaDeepLink: true } : undefined
}

export const listingPerformance: Feature = {
  stores: {
    listingPerformanceInsightsService: {
      turn: 'last',
      make: ({ auth, appState }) => {
        const { ListingPerformanceInsightsService } =
          require('./ListingPerformanceInsightsService') as typeof import('./ListingPerformanceInsightsService')
        return new ListingPerformanceInsightsService(auth, appState)
      }
    }
  },
  links: {
    pages: {
      [DeeplinkScreens.ListingPerformance]: ({ listingIds }) => {
        const params = linkedListing(Number(listingIds))
        if (params) openURL(LISTING_PERFORMANCE, params)
      }
    },
    screens: { [LISTING_PERFORMANCE]: { params: ({ listingId }) => linkedListing(Number(listingId)) } }
  }
}
