import { LISTING_PERFORMANCE } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { openURL } from '../../kit/links/openURL'
import { DeeplinkScreens } from '../../kit/links/routePatterns'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [LISTING_PERFORMANCE]: { listing: { id: number }; listingId: number; isCalledViaDeepLink?: boolean }
  }
}

export const listingPerformance: Feature = {
  links: {
    pages: {
      [DeeplinkScreens.ListingPerformance]: ({ listingIds }) => {
        const id = Number(listingIds)
        if (id) openURL(LISTING_PERFORMANCE, { listing: { id }, listingId: id, isCalledViaDeepLink: true })
      }
    },
    screens: { [LISTING_PERFORMANCE]: { takes: ['listingId'] } }
  }
}
