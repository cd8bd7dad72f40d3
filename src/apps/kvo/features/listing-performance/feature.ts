import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { LISTING_PERFORMANCE } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { openURL } from '../../kit/links/openURL'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import type { ListingPerformanceInsightsService } from './ListingPerformanceInsightsService'
import { ListingPerformanceNavigationOptions } from './ListingPerformanceNavigationOptions'
import { en } from './texts/en'
import { th } from './texts/th'

type PerformanceTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends PerformanceTexts {}
}
declare module '../../stores/Stores' {
  interface Stores {
    listingPerformanceInsightsService: ListingPerformanceInsightsService
  }
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [LISTING_PERFORMANCE]: {
      listing?: { id: number }
      listingId: number
      isCalledViaDeepLink?: boolean
      /** Where the agent opened the screen, for analytics. */
      entrySource?: string
    }
  }
}

/** Returns the route parameters for a deep link to a listing, or undefined without a listing ID. */
function linkedListing(id: number) {
  return id ? { listing: { id }, listingId: id, isCalledViaDeepLink: true } : undefined
}

const ListingPerformance = lazyComponent(
  async () => (await import('./ListingPerformanceScreen')).ListingPerformanceScreen
)

export const listingPerformance: Feature = {
  texts: { en, th },
  rootScreens: {
    [LISTING_PERFORMANCE]: { component: ListingPerformance, options: ListingPerformanceNavigationOptions }
  },
  pageViews: { [LISTING_PERFORMANCE]: 'Listing Performance' },
  stores: {
    listingPerformanceInsightsService: {
      make: root => {
        const { ListingPerformanceInsightsService } =
          require('./ListingPerformanceInsightsService') as typeof import('./ListingPerformanceInsightsService')
        return new ListingPerformanceInsightsService(root.auth, root.appState, async listingId =>
          root.getIfCreated('listings')?.reloadListing(listingId)
        )
      }
    }
  },
  links: {
    pages: {
      [DeeplinkScreens.ListingPerformance]: ({ listingIds }) => {
        const params = linkedListing(Number(listingIds))
        if (params) openURL(LISTING_PERFORMANCE, params)
        return !!params
      }
    },
    screens: { [LISTING_PERFORMANCE]: { params: ({ listingId }) => linkedListing(Number(listingId)) } }
  }
}
