import { lazyComponent } from '@vimble/foundation/lazyComponent'
import {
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
import { mainHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import { reportNavigationOptions } from '../../kit/header-options/mainModals'
import { activeCampaignListingCampaignNavigationOptions, redBackButton } from '../../kit/header-options/mainStacks'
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
    /** `backFromDispatch`: whether the agent has returned from one of the campaign's screens. */
    [PROMOTED_LISTING_POST_LISTING_CREATION]: { listing: Listing; backFromDispatch?: boolean }
    /** `campaignId`: the running campaign to edit. Undefined for a new one. */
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

const Creation = lazyComponent(async () => (await import('./CampaignStacks')).CampaignCreation)
const Introduction = lazyComponent(async () => (await import('./CampaignStacks')).CampaignIntroduction)
const Edit = lazyComponent(async () => (await import('./setup/EditCampaignScreen')).EditCampaignScreen)
const ActiveCampaign = lazyComponent(async () => (await import('./reports/ActiveCampaignScreen')).ActiveCampaignScreen)
const PastCampaignList = lazyComponent(async () => (await import('./reports/PastCampaigns')).PastCampaigns)
const PastCampaignReport = lazyComponent(async () => (await import('./reports/PastCampaignScreen')).PastCampaignScreen)
const Faq = lazyComponent(async () => (await import('./faq/FaqScreen')).FaqScreen)

/** Campaigns that make a listing appear more often in searches. */
export const campaigns: Feature = {
  texts: { en, th },
  mainScreens: {
    [PROMOTED_LISTING_POST_LISTING_CREATION]: {
      component: Creation,
      title: 'promote_listing.promote.your.listing',
      options: () => ({ animation: 'slide_from_bottom' })
    },
    // Only for running campaigns. `CampaignCreation` has its own screen with this name for new ones.
    [PROMOTED_LISTING_EDIT_CAMPAIGN]: {
      component: Edit,
      options: ({ formatMessage }) => ({
        ...mainHeaderOptions(formatMessage({ id: 'promote_listing.edit.title' })),
        headerLeft: redBackButton,
        gestureEnabled: false
      })
    },
    [PROMOTED_LISTING_ACTIVE_CAMPAIGN]: {
      component: ActiveCampaign,
      options: activeCampaignListingCampaignNavigationOptions
    },
    [PROMOTED_LISTING_PAST_CAMPAIGNS]: {
      component: PastCampaignList,
      options: ({ formatMessage }) => ({
        ...mainHeaderOptions(formatMessage({ id: 'promote_listing.past.campaigns' })),
        headerLeft: redBackButton
      })
    },
    [PROMOTED_LISTING_FAQ]: {
      component: Faq,
      title: 'promote_listing.faq.title',
      options: () => ({ animation: 'slide_from_bottom' })
    }
  },
  modalScreens: {
    [PROMOTE_MARKETING_MESSAGE]: {
      component: Introduction,
      title: 'promote_listing.promoted.listing',
      options: () => ({ animation: 'slide_from_bottom' })
    },
    [PROMOTED_LISTING_PAST_CAMPAIGN]: { component: PastCampaignReport, options: reportNavigationOptions }
  },
  pageViews: {
    [PROMOTED_LISTING_POST_LISTING_CREATION]: 'Promote Listing',
    [PROMOTED_LISTING_ACTIVE_CAMPAIGN]: 'Promoted Listing Report'
  },
  stores: {
    campaignReportService: {
      make: ({ auth, appState }) => {
        const { CampaignReportService } = require('./CampaignReportService') as typeof import('./CampaignReportService')
        return new CampaignReportService(auth, appState)
      }
    }
  }
}
