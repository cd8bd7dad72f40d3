// Filters for leads. An option can combine several of the service's values, separated by commas.

export const FilterCategory = {
  LeadQuality: 'lead-quality',
  InterestedVia: 'interested-via',
  LeadType: 'lead-type',
  LeadIntent: 'lead-intent',
  Role: 'role',
  Status: 'status',
  Platform: 'platform',
  Labels: 'labels'
} as const
export type FilterCategory = (typeof FilterCategory)[keyof typeof FilterCategory]

export const LeadQualityFilter = { Hot: 'HOT', Warm: 'WARM', Others: 'COLD,NEW,OLD' } as const
export const LeadTypeFilter = { Active: 'ACTIVE', Inactive: 'INACTIVE', Profile: 'PROFILE' } as const
export const LeadIntentFilter = { Seller: 'SELLER', Other: 'OTHER' } as const
export const LeadRoleFilter = { Agent: 'AGENT', Other: 'CONSUMER' } as const
export const LeadStatusFilter = { Read: 'READ,NEW', Unread: 'NEW' } as const

export const PlatformFilter = { CobrokeMarketwatch: 'COBROKE_MARKETWATCH' } as const

export type LeadFilterState = Record<FilterCategory, readonly string[]>

export const INITIAL_FILTER_DATA: LeadFilterState = {
  [FilterCategory.LeadQuality]: [],
  [FilterCategory.InterestedVia]: [],
  [FilterCategory.LeadType]: [],
  [FilterCategory.LeadIntent]: [],
  [FilterCategory.Role]: [],
  [FilterCategory.Status]: [],
  [FilterCategory.Platform]: [],
  [FilterCategory.Labels]: []
}

export const DEFAULT_PAGE_SIZE = 20

/** Where the agent pressed the button to contact a lead. */
export const LeadCtaClickSource = { LeadCard: 'LEAD_CARD', LeadDetails: 'LEAD_DETAILS' } as const
export type LeadCtaClickSource = (typeof LeadCtaClickSource)[keyof typeof LeadCtaClickSource]

export const LAST_INTEREST_SHOWN_TIME_FORMAT = 'DD MMM YYYY, HH:mm'

export const LABEL_NAME_MAX_LENGTH = 15

export const FileFormatCodes = { Csv: 'csv', Xlsx: 'xlsx' } as const
/** Date ranges of the leads export, in days. */
export const DateRangesCodes = { Past7: '7', Past30: '30', Past60: '60' } as const
export const LeadTypeCodes = { All: 'All', ListingLeads: 'AGENT_LISTING', ProfileLeads: 'AGENT_PROFILE' } as const

/** In-app event that carries a new lead. */
export const NEW_LEAD_EVENT_ID = 'new_lead'
/** In-app event sent when an interrupted connection is back, because new leads may have been missed. */
export const LEADS_MISSED_EVENT_ID = 'leadsMissed'

/** Filters that a deep link can set, with their allowed values. */
export const DlFilterMatcher: { key: FilterCategory; allowedValues: string[] }[] = [
  { key: FilterCategory.LeadQuality, allowedValues: Object.values(LeadQualityFilter) },
  {
    key: FilterCategory.InterestedVia,
    allowedValues: ['WHATSAPP', 'WHATSAPP2', 'CALL', 'PHONE_REVEAL', 'EMAIL', 'SMS', 'LINE']
  },
  { key: FilterCategory.LeadType, allowedValues: Object.values(LeadTypeFilter) },
  { key: FilterCategory.LeadIntent, allowedValues: Object.values(LeadIntentFilter) },
  { key: FilterCategory.Role, allowedValues: Object.values(LeadRoleFilter) },
  { key: FilterCategory.Status, allowedValues: Object.values(LeadStatusFilter) }
]
