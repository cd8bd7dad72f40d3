import { selectByMarket } from './build'

export const ListingStatusCodes = {
  Active: 'ACT',
  Draft: 'DRAFT',
  /** Filter value that combines the three past statuses. */
  Past: 'COMP,DEL,EXP',
  Comp: 'COMP',
  Exp: 'EXP',
  Del: 'DEL',
  Suspended: 'SUSP'
} as const

export const ListingTypeCodes = { Sale: 'sale', Rent: 'rent', All: 'all' } as const

/** A listing's price compared with the market. */
export const ListingPriceLevel = {
  VeryLow: 'very-low',
  Low: 'low',
  High: 'high',
  VeryHigh: 'very-high'
} as const

/**
 * Whether the IDs in a bulk selection are the selected listings (`PartialSelect`), or the exceptions when all are
 * selected (`AllSelect`).
 */
export const SelectionType = { AllSelect: 'ALL_SELECT', PartialSelect: 'PARTIAL_SELECT' } as const

export const MY_LISTING_ISSUE_CODE = {
  COVER_PHOTO: 'missing_cover_photo',
  SUSPENDED_PHOTO: 'photo_suspended',
  MISSING_REQUIRED_FIELDS: 'missing_required_fields',
  LOW_QUALITY_SCORE: 'low_quality_score',
  MISSING_POSTAL_CODE_FIELD: 'missing_postal_code_field'
} as const

export const ListingCreationSteps = {
  Location: 'Location',
  Details: 'Details',
  Gallery: 'Gallery',
  Preview: 'Preview'
} as const

const attention = { adProductDaysToNeedAttention: 3, daysToShowExpiresSoonTag: 5 }

/** How many days before its expiry a product or a listing is highlighted. */
export const LMP_CONFIG = selectByMarket({ sg: attention, my: attention, th: attention })

/** Limits of the search ranks: 1 is top, 2 to 50 are moderate, and the rest are low. */
export const RANK_TOP = 1
export const RANK_MODERATE_MIN = 2
export const RANK_MODERATE_MAX = 50
