import { LEADS } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { type LeadFilters, links } from './links'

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

export const leads: Feature = { links }
