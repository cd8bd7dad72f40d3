import { fetchListingCreation } from '@feature/listing-creation/fetchListingCreation'
import type { ListingCreationParams } from '@feature/listing-creation/flow/routeAtoms'
import type { Screen } from '@feature/listing-creation/flow/Screen'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { LISTING_CREATION } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'

declare module '../../base/navigation/Routes' {
  interface Routes {
    /** `screen`: the step to open first. */
    [LISTING_CREATION]: (ListingCreationParams & { screen?: Screen }) | undefined
  }
}

export const listingCreation: Feature = {
  rootScreens: {
    [LISTING_CREATION]: {
      component: lazyComponent(fetchListingCreation),
      title: ({ id }) => (id ? 'edit_listings.edit_header' : 'edit_listings.create_header')
    }
  }
}
