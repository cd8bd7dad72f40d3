import { EntitlementProductKey, LdmFeatureKey } from '../../base/constants/entitlements'
import { LEADS } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { type LeadFilters, links } from './links'
import type { LeadsDetailService } from './stores/LeadsDetailService'
import type { LeadsService } from './stores/LeadsService'
import { en } from './texts/en'
import { th } from './texts/th'

type LeadTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends LeadTexts {}
}
declare module '../../stores/Stores' {
  interface Stores {
    leads: LeadsService
    leadsDetailService: LeadsDetailService
  }
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [LEADS]:
      | {
          leadId?: string
          listingId?: string
          /** Makes two openings for the same listing differ. */
          timestamp?: number
          linkParamsSource?: string
          watchlistId?: string
          filters?: LeadFilters
        }
      | undefined
  }
}

export const leads: Feature = {
  texts: { en, th },
  links,
  stores: {
    leads: {
      turn: 12,
      make: root => {
        const { LeadsService } = require('./stores/LeadsService') as typeof import('./stores/LeadsService')
        const { LeadManagement } = EntitlementProductKey
        return new LeadsService(root.auth, root.appState, root.features, () => {
          const { isDorvelleAppEntitlementEnabled, entitlements } = root.entitlementEngine
          return !isDorvelleAppEntitlementEnabled || entitlements[LeadManagement]?.[LdmFeatureKey.Download] === true
        })
      }
    },
    leadsDetailService: {
      turn: 'last',
      make: ({ auth, appState }) => {
        const { LeadsDetailService } =
          require('./stores/LeadsDetailService') as typeof import('./stores/LeadsDetailService')
        return new LeadsDetailService(auth, appState)
      }
    }
  }
}
