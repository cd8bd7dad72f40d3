import { createUrl } from './createUrl'

/** URLs of web pages that Kelvaro opens. Each function takes a locale. */
export const webHostUrl = createUrl('WEB_HOST')
export const commercialWebHostUrl = createUrl('COMMERCIAL_WEB_HOST')
export const listingShareUrl = createUrl('LISTING_SHARE')
/** Contains "<listing_id>" as a placeholder for the listing's ID. */
export const livePreviewUrl = createUrl('LIVE_PREVIEW')
/** Returns the URL of a listing's preview page, with the `isPreview` parameter that drafts need. */
export function livePreviewOf(locale: string, listingId: number | string = ''): string {
  const page = livePreviewUrl(locale)
  return page ? `${page.replace('<listing_id>', String(listingId))}?isPreview=true` : ''
}

export const webDorvelleHostUrl = createUrl('DORVELLE_WEB_HOST')
export const reportsAdCreditsV2 = createUrl('REPORTS_AD_CREDITS_V2')
export const billingReceiptsV2 = createUrl('BILLING_RECEIPTS_V2')
export const agentProfileUrl = createUrl('AGENT_PROFILE')
export const editListingsV3 = createUrl('EDIT_LISTINGS_V3')
export const listingManagementUrl = createUrl('LISTING_MANAGEMENT')

export const tarvishUrl = createUrl('HELP_CENTRE')
export const spotlightLearnMoreUrl = createUrl('SPOTLIGHT_LEARN_MORE')
export const agentRatingLearnMoreUrl = createUrl('AGENT_RATING_LEARN_MORE')
export const whatisAutoBoostUrl = createUrl('AUTO_BOOST')
export const promotedListingLearnMoreUrl = createUrl('PROMOTED_LISTING_LEARN_MORE')
export const primeCreditsLearnMoreUrl = createUrl('PRIME_CREDITS_LEARN_MORE')
export const contactAccountManagerUrl = createUrl('CONTACT_ACCOUNT_MANAGER')
export const leadSurveyUrl = createUrl('LEAD_SURVEY')
export const leadManagementHelpUrl = createUrl('LEAD_MANAGEMENT_HELP')
