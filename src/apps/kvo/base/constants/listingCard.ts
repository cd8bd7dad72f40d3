import { ProductTypes } from './adProducts'
import { COUNTRY, Countries } from './build'
import { ListingPriceLevel } from './listings'

export const LISTING_CARD_ACTIVE_OPACITY = 0.6
export const LIST_CARD_HEADER_MORE_ICON_HIT_SLOP = { left: 12, right: 12, top: 10, bottom: 10 }

/** Price levels that are shown as below the market. */
export const DOWN_PRICE_LEVELS: readonly string[] = [ListingPriceLevel.Low, ListingPriceLevel.VeryLow]
/** Price levels that are shown as above the market. */
export const UP_PRICE_LEVELS: readonly string[] = [ListingPriceLevel.High, ListingPriceLevel.VeryHigh]

/** Order in which a card lists expired ad products. */
export const LIST_PRODUCT_EXPIRY_ORDER: readonly string[] = [
  ProductTypes.Repost,
  ProductTypes.Zephra,
  ProductTypes.BoostV2,
  ProductTypes.Spotlight,
  ProductTypes.RankedSpotlight
]

export const IS_CARD_INFO_TWO_ROWS_UI_AVAILABLE = COUNTRY === Countries.Sg

/** Expired ad products that a card doesn't mention. */
export const LIST_PRODUCT_EXPIRY_IGNORE_LIST: readonly string[] =
  COUNTRY === Countries.Sg ? [ProductTypes.Repost, ProductTypes.Zephra] : [ProductTypes.Zephra]

/** How far the footer of "My listings" slides down to hide, in addition to its own height. */
export const FLOATING_FOOTER_MOVE_DISTANCE = 50

/** Directions in which a listing can be copied between the two marketplaces. */
export const KVO2SBO = 'KVO2SBO'
export const SBO2KVO = 'SBO2KVO'

/** Tabs of an expanded card. */
export const Tabs = { Details: 'Details', Performance: 'Performance' } as const

export const SmartInsightState = { Positive: 'positive', Negative: 'negative' } as const

export const SmartInsightAction = {
  Zephra: 'zephra',
  KeepUpTheGoodWork: 'keep_up_the_good_work',
  IncreaseBudget: 'increase_budget',
  IncreasePriority: 'increase_priority',
  IncreasePromoteBudget: 'increase_promote_budget',
  IncreasePromotePriority: 'increase_promote_priority',
  PromoteUnlock: 'promote_unlock',
  Promote: 'promote'
} as const

export const SmartInsightContext = {
  LeadGrowthAboveThreshold: 'lead_growth_above_threshold',
  LeadShareAboveThreshold: 'lead_share_above_threshold',
  LeadGrowthPositive: 'lead_growth_positive',
  LeadGrowthNegative: 'lead_growth_negative'
} as const

/** Suggested actions that promote the listing. */
export const SMART_INSIGHT_PROMOTE_ACTIONS: readonly string[] = [
  SmartInsightAction.IncreasePriority,
  SmartInsightAction.IncreaseBudget,
  SmartInsightAction.IncreasePromotePriority,
  SmartInsightAction.IncreasePromoteBudget,
  SmartInsightAction.PromoteUnlock,
  SmartInsightAction.Promote
]

/** Version of listings made in the newer listing editor. */
export const ListingVersion = { V3: 'v3' } as const
