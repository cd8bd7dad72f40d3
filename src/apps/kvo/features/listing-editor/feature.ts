import { EDIT_LISTING, EDIT_LISTING_LOCATION } from '../../base/constants/screenNames'
import { openEditorByLink } from '../../kit/create-listing/openEditorByLink'
import type { Feature } from '../../kit/Feature'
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
        if (listingId) openEditorByLink(listingId)
      },
      [DeeplinkScreens.CreateListing]: () => openEditorByLink()
    },
    screens: { [EDIT_LISTING]: { params: ({ route }) => ({ route: first(route) ?? EDIT_LISTING_LOCATION }) } }
  }
}
