import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { isSG } from '../../base/constants/build'
import { LCV3_SCREEN } from '../../base/constants/screenNames'
import { addTexts } from '../../base/localization/messages'
import type { Feature } from '../../kit/Feature'
import { first } from '../../kit/links/parseQuery'
import type { en } from './flowTexts'
import type { ReferenceAndValidationData } from './store/ReferenceAndValidationData'

type FlowTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends FlowTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    /** Without an ID, the screen creates a new listing. */
    [LCV3_SCREEN]: { listingId?: number | string; listingStatus?: ListingStatus } | undefined
  }
}
declare module '../../stores/Stores' {
  interface Stores {
    lcv3ReferenceAndValidationData: ReferenceAndValidationData
  }
}

/** Loads the flow's texts together with its screen. */
export const Lcv3 = lazyComponent(async () => {
  const [{ Lcv3Screen }, { en }] = await Promise.all([import('./frame/Lcv3Screen'), import('./flowTexts')])
  addTexts({ en })
  return Lcv3Screen
})

const statuses: readonly string[] = Object.values(ListingStatus)

/** Only available in Singapore, because the flow's fields aren't configured for other markets. */
export const listingCreationV3: Feature = {
  stores: {
    lcv3ReferenceAndValidationData: {
      make: stores => {
        const { ReferenceAndValidationData } =
          require('./store/ReferenceAndValidationData') as typeof import('./store/ReferenceAndValidationData')
        return new ReferenceAndValidationData(stores)
      }
    }
  },
  ...(isSG && {
    // No swipe back, because the exit dialog can't stop a swipe.
    rootScreens: {
      [LCV3_SCREEN]: {
        component: Lcv3,
        title: ({ listingId }) => (listingId ? 'edit_listings.edit_header' : 'edit_listings.create_header'),
        options: () => ({ gestureEnabled: false, animation: 'slide_from_bottom' })
      }
    },
    links: {
      screens: {
        [LCV3_SCREEN]: {
          params: query => {
            const [listingId, status] = [first(query.listingId), first(query.listingStatus)]
            const listingStatus = statuses.includes(status ?? '') ? (status as ListingStatus) : undefined
            return { ...(Number(listingId) && { listingId }), ...(listingStatus && { listingStatus }) }
          }
        }
      }
    }
  })
}
