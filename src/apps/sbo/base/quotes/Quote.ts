/** The price of one tier for a listing. Each quote is valid only for its own listing. */
export interface Quote {
  quoteId?: string | null
  /** One of `referenceData.productCodes`. */
  productCode: number
  title?: string | null
  description?: string | null
  /** In days. */
  productDuration?: number | null
  /** In listing credits for the standard tier, in featured credits for all others. */
  cost?: number | null
  originalCost?: number | null
  discountPercentage?: number | null
  /** The agent's balance of the credits that this quote costs. */
  remaining?: number | null
  disabled?: boolean | null
  isPromo?: boolean | null
  /** The same offer without the promotion. */
  promoBase?: { productDuration?: number | null } | null
  /** Whether the agent has selected this tier. */
  selected?: boolean | null
  /** Whether the listing currently has this tier. */
  active?: boolean | null
}

/** One of the durations of the featured tier. */
export interface FeatureDuration
  extends Pick<Quote, 'quoteId' | 'cost' | 'originalCost' | 'discountPercentage' | 'productDuration'> {
  /** Despite its name, this is the regular duration without the promotion, in days. */
  productPromoDuration?: number | null
}

/**
 * A tier that the agent can select for a listing: premium, featured or standard. The inherited properties describe the
 * quote that is selected for this tier.
 */
export interface TierOption extends Quote {
  quoteId: string
  title: string
  cost: number
  /** All quotes of this tier. */
  quotes: readonly Quote[]
  /** Listing credits for publishing or extending the listing itself. The same in every option. */
  listingCost?: number
  listingQuoteId?: string
  /** The agent's balance of listing credits. */
  listingRemaining?: number | null
  /** Whether Premium Plus is selected. Only set for the premium tier. */
  selectedPremiumPlus?: boolean
  disabledPremiumPlus?: boolean
  /** Extra cost of Premium Plus. */
  premiumPlusCost?: number
  /** Available durations. Only set for the featured tier. */
  featureDuration?: FeatureDuration[]
  selectedFeatureDuration?: number
  disabledFeature?: boolean
}
