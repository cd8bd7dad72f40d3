// Enum values of the lead-management service.

export const LeadIntent = {
  Buy: 'BUY',
  Rent: 'RENT',
  Sell: 'SELL',
  Other: 'OTHER',
  Let: 'LET',
  Lease: 'LEASE'
} as const
export type LeadIntent = (typeof LeadIntent)[keyof typeof LeadIntent]

export const LeadQuality = {
  Hot: 'HOT',
  Warm: 'WARM',
  Cold: 'COLD',
  New: 'NEW',
  Old: 'OLD',
  NotAvailable: 'NA'
} as const

export const LeadSourceAction = {
  Whatsapp: 'WHATSAPP',
  Whatsapp2: 'WHATSAPP2',
  Call: 'CALL',
  PhoneReveal: 'PHONE_REVEAL',
  Email: 'EMAIL',
  Sms: 'SMS',
  Line: 'LINE'
} as const

export const LeadFilterStatus = { Read: 'READ' } as const

export const LeadType = {
  AgentProfile: 'AGENT_PROFILE',
  AgentListing: 'AGENT_LISTING',
  DeveloperProfile: 'DEVELOPER_PROFILE',
  DeveloperListing: 'DEVELOPER_LISTING'
} as const

export const LeadInsightsRole = { Agent: 'AGENT', Consumer: 'CONSUMER', Other: 'OTHER' } as const

export const MatchType = { Enquirer: 'enquirer', Listing: 'listing' } as const
export type MatchType = (typeof MatchType)[keyof typeof MatchType]

/** Analytics names for a press on a contact button, by the screen that shows the button. */
export const ContactInfoCtaAnalyticType = {
  Dashboard: 'Click CTA from Dashboard',
  LeadMainPage: 'Click CTA from Main Page',
  LeadDetail: 'Click CTA from Details Page'
} as const
export type ContactInfoCtaAnalyticType = (typeof ContactInfoCtaAnalyticType)[keyof typeof ContactInfoCtaAnalyticType]

/** Analytics names for the buttons of the lead details, other than the contact buttons. */
export const LeadDetailsOtherCta = {
  LearnWhy: 'Learn why',
  History: 'History',
  Feedback: 'Feedback',
  LeadInsight: 'Lead Insight',
  SellerLead: 'Seller Lead',
  Lead: 'Lead'
} as const
export type LeadDetailsOtherCta = (typeof LeadDetailsOtherCta)[keyof typeof LeadDetailsOtherCta]
