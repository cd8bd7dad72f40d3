export const ListingStatus = {
  Active: 'ACT',
  Draft: 'DRAFT',
  Completed: 'COMP',
  Expired: 'EXP',
  Suspended: 'SUSP',
  Delisted: 'DEL',
  Converted: 'CONV',
  Paused: 'PAUSE'
} as const
export type ListingStatus = (typeof ListingStatus)[keyof typeof ListingStatus]

export const MediaStatusCodes = { Susp: ListingStatus.Suspended } as const
