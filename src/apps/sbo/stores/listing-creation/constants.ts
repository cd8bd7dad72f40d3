import type { TextId } from '../../base/texts/Texts'

/** Listing statuses, as named by the service. */
export const ListingStatus = {
  Active: 'ACT',
  Draft: 'DRAFT',
  Completed: 'COMP',
  Removed: 'REM',
  Expired: 'EXP',
  Suspended: 'SUSP',
  Paused: 'PAUSE',
  Scrapped: 'SCR',
  Delisted: 'DEL'
} as const

export type ListingStatusCode = (typeof ListingStatus)[keyof typeof ListingStatus]

const { Draft, Active, Suspended, Delisted, Expired } = ListingStatus
const statusByCode = [undefined, Draft, Active, Suspended, Delisted, Expired]

/** Returns the text code for a numeric status code. */
export const listingStatusOf = (code?: number | null): ListingStatusCode | undefined => statusByCode[code ?? 0]

export const LISTING_CREATION_MAX_STEP = 4

export const LISTING_STEP = { step1: 'Step1', step2: 'Step2', step3: 'Step3', step4: 'Step4' } as const
export type ListingStep = (typeof LISTING_STEP)[keyof typeof LISTING_STEP]

export const STEPS_PRESENT: readonly { key: ListingStep; title: TextId }[] = [
  { key: 'Step1', title: 'navigation_title_location' },
  { key: 'Step2', title: 'navigation_title_property_details' },
  { key: 'Step3', title: 'description_and_media' },
  { key: 'Step4', title: 'upgrade_and_review' }
]

/** How many options a list shows until the agent expands it. */
export const DEFAULT_SELECTION_ITEMS = 4
export const LAND_AREA_MIN_VALUE = 100
export const PRICE_MAX_LENGTH = 15
export const AREA_MAX_LENGTH = 9
export const ROOM_MAX_LENGTH = 2
export const UNEXPIRED_LEASE_YEAR_MAX_LENGTH = 3
export const PRICE_MIN_VALUE = { salePrice: 10000, rentPrice: 200, salePriceOld: 10000, rentPriceOld: 100 }
export const PRICE_PSF_MIN_VALUE = { salePrice: 0.1, rentPrice: 0.1 }
