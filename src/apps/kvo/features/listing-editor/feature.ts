import { EDIT_LISTING, EDIT_LISTING_LOCATION, EDIT_LISTING_SUMMARY } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { openURL } from '../../kit/links/openURL'
import { first } from '../../kit/links/parseQuery'
import { DeeplinkScreens } from '../../kit/links/routePatterns'

declare module '../../base/navigation/Routes' {
  interface Routes {
    /** `route`: the editor’s screen to begin with, if not its first. */
    [EDIT_LISTING]: { route?: string; listing?: { id: number | string }; canBeExtended?: boolean }
  }
}

export const listingEditor: Feature = {
  links: {
    short: {
      [DeeplinkScreens.EditListing]: (_, { listingId }) => {
        if (listingId) openURL(EDIT_LISTING, { route: EDIT_LISTING_SUMMARY, listing: { id: listingId } })
      },
      [DeeplinkScreens.CreateListing]: () => openURL(EDIT_LISTING, { route: EDIT_LISTING_LOCATION })
    },
    screens: { [EDIT_LISTING]: { params: ({ route }) => ({ route: first(route) ?? EDIT_LISTING_LOCATION }) } }
  }
}
