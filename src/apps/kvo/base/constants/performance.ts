export const PerformanceStatusCodes = {
  BelowAverage: 'below-avg',
  Average: 'avg',
  NearLeader: 'near-lead',
  Leader: 'lead'
} as const

/** Performance metric that an agent prefers to see first. */
export const PerformancePref = {
  Impressions: 'impressions',
  Views: 'views',
  Whatsapp: 'whatsapp',
  PhoneReveals: 'phone reveals',
  Message: 'messages'
} as const

/** Recommendations of the performance service for a listing. */
export const PerformanceSuggestion = {
  Boost: 'boost',
  RankedSpotlight: 'ranked-spotlight',
  EditCover: 'edit-cover',
  IncScr: 'inc-scr',
  Repost: 'repost',
  Blank: 'BLANK'
} as const
