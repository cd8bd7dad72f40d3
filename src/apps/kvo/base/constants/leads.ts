// What leads can be filtered by. A filter may stand for several values of the service, with commas between them.

export const FilterCategory = {
  LeadQuality: 'lead-quality',
  InterestedVia: 'interested-via',
  LeadType: 'lead-type',
  LeadIntent: 'lead-intent',
  Role: 'role',
  Status: 'status'
} as const
export type FilterCategory = (typeof FilterCategory)[keyof typeof FilterCategory]

export const LeadQualityFilter = { Hot: 'HOT', Warm: 'WARM', Others: 'COLD,NEW,OLD' } as const
export const LeadTypeFilter = { Active: 'ACTIVE', Inactive: 'INACTIVE', Profile: 'PROFILE' } as const
export const LeadIntentFilter = { Seller: 'SELLER', Other: 'OTHER' } as const
export const LeadRoleFilter = { Agent: 'AGENT', Other: 'CONSUMER' } as const
export const LeadStatusFilter = { Read: 'READ,NEW', Unread: 'NEW' } as const

/** What links may ask for. */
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
