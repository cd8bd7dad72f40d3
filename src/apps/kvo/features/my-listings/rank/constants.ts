/** Actions that the sheet about a listing's rank can offer. */
export const ACTIONS = {
  REPOST: 'Repost',
  ZEPHRA: 'Zephra',
  FEATURED_AGENT: 'Featured Agent',
  MRT_FA: 'MRT Featured Agent',
  NOT_ENOUGH_CREDITS: 'Not Enough Credits'
} as const
export type RankAction = (typeof ACTIONS)[keyof typeof ACTIONS]

/** The badge is silver up to this rank, and bronze beyond it. */
export const RANK_MAX = 50

/** Font size of the rank on the badge, by number of digits. */
export const fontMap: Record<number, number> = { 1: 32, 2: 25, 3: 21, 4: 16, 5: 13 }

/** Codes for groups of property types. Listings contain them as `property.typeGroup`. */
export const PropertyTypeCode = { Condo: 'N', Landed: 'L', Apartment: 'A' } as const

/** Booking period of featured-agent slots that the agent books in the rank sheet. */
export const BOOKING_DURATION = { id: '30d', days: 30 } as const

/** Maximum window height of phones under six inches. */
const smallDevice = 756

export const checkIsLessThenSixInchDevice = (height: number): boolean => height <= smallDevice
