import type {
  PROMOTE_MARKETING_MESSAGE,
  PROMOTED_LISTING_ACTIVE_CAMPAIGN,
  PROMOTED_LISTING_CAMPAIGN_SUMMARY,
  PROMOTED_LISTING_EDIT_CAMPAIGN,
  PROMOTED_LISTING_FAQ,
  PROMOTED_LISTING_PAST_CAMPAIGN,
  PROMOTED_LISTING_PAST_CAMPAIGNS,
  PROMOTED_LISTING_POST_LISTING_CREATION
} from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import type { Listing } from '../../stores/listings/Listing'
import type { CampaignReportService, PastCampaign } from './CampaignReportService'
import { en } from './texts/en'
import { th } from './texts/th'

type CampaignTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends CampaignTexts {}
}
declare module '../../stores/Stores' {
  interface Stores {
    campaignReportService: CampaignReportService
  }
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    /** `backFromDispatch`: the agent comes back from one of the campaign's screens. */
    [PROMOTED_LISTING_POST_LISTING_CREATION]: { listing: Listing; backFromDispatch?: boolean }
    /** With a campaign, that one is changed. */
    [PROMOTED_LISTING_EDIT_CAMPAIGN]: { listing: Listing; fromListingCreation?: boolean; campaignId?: number }
    [PROMOTED_LISTING_CAMPAIGN_SUMMARY]: { listing: Listing; fromListingCreation?: boolean }
    [PROMOTE_MARKETING_MESSAGE]: undefined
    [PROMOTED_LISTING_ACTIVE_CAMPAIGN]: { listing: Listing }
    [PROMOTED_LISTING_PAST_CAMPAIGNS]: { pastCampaigns: PastCampaign[]; fromZephra?: boolean }
    [PROMOTED_LISTING_PAST_CAMPAIGN]: {
      listingId: number
      campaignId: number
      showStopped: boolean
      fromZephra?: boolean
    }
    [PROMOTED_LISTING_FAQ]: undefined
  }
}

/** Campaigns that show a listing more often. */
export const campaigns: Feature = {
  texts: { en, th },
  stores: {
    campaignReportService: {
      turn: 'last',
      make: ({ auth, appState }) => {
        const { CampaignReportService } = require('./CampaignReportService') as typeof import('./CampaignReportService')
        return new CampaignReportService(auth, appState)
      }
    }
  }
}
