import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { late } from '@vimble/foundation/late'
import { LCV3_SCREEN } from '../../base/constants/screenNames'
import { addTexts } from '../../base/localization/messages'
import type { Feature } from '../../kit/Feature'
import type { en } from './flowTexts'
import type { ReferenceAndValidationData } from './store/ReferenceAndValidationData'

type FlowTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends FlowTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    /** Without an id, the agent writes a new listing. */
    [LCV3_SCREEN]: { listingId?: number | string; listingStatus?: ListingStatus } | undefined
  }
}
declare module '../../stores/Stores' {
  interface Stores {
    lcv3ReferenceAndValidationData: ReferenceAndValidationData
  }
}

/** Its texts come with its script. */
export const Lcv3 = late(async () => {
  const [{ Lcv3Screen }, { en }] = await Promise.all([import('./frame/Lcv3Screen'), import('./flowTexts')])
  addTexts({ en })
  return Lcv3Screen
})

/** Its screen is not among the routes yet, since most steps have no fields so far. */
export const listingCreationV3: Feature = {
  stores: {
    lcv3ReferenceAndValidationData: {
      turn: 20,
      make: ({ appState }) => {
        const { ReferenceAndValidationData } =
          require('./store/ReferenceAndValidationData') as typeof import('./store/ReferenceAndValidationData')
        return new ReferenceAndValidationData(appState)
      }
    }
  }
}
