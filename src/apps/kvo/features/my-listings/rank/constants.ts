/** What the sheet about a listing's rank can offer. */
export const ACTIONS = {
  REPOST: 'Repost',
  ZEPHRA: 'Zephra',
  FEATURED_AGENT: 'Featured Agent',
  MRT_FA: 'MRT Featured Agent',
  NOT_ENOUGH_CREDITS: 'Not Enough Credits'
} as const
export type RankAction = (typeof ACTIONS)[keyof typeof ACTIONS]

/** Up to this rank the badge is silver, and bronze above. */
export const RANK_MAX = 50

/** The size of the figure on the badge, by its number of digits. */
export const fontMap: Record<number, number> = { 1: 32, 2: 25, 3: 21, 4: 16, 5: 13 }

/** Groups of property types, as listings name them. */
export const PropertyTypeCode = { Condo: 'N', Landed: 'L', Apartment: 'A' } as const

/** For how long the sheet books a slot. */
export const BOOKING_DURATION = { id: '30d', days: 30 } as const

/** Phones under six inches are no higher than this. */
const smallDevice = 756

export const checkIsLessThenSixInchDevice = (height: number): boolean => height <= smallDevice
