/** What one tier of a listing costs, as the service offers it. Each is good for its listing alone. */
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
  /** What the agent has of these credits. */
  remaining?: number | null
  disabled?: boolean | null
  isPromo?: boolean | null
  /** What it would be without the promotion. */
  promoBase?: { productDuration?: number | null } | null
  /** The agent's choice. */
  selected?: boolean | null
  /** The listing has it now. */
  active?: boolean | null
}

/** One of the durations of the featured tier. */
export interface FeatureDuration
  extends Pick<Quote, 'quoteId' | 'cost' | 'originalCost' | 'discountPercentage' | 'productDuration'> {
  /** The duration that the promotion replaces. */
  productPromoDuration?: number | null
}

/**
 * What the agent can choose for a listing: premium, featured or standard. Code, id, price and duration are those of
 * the quote that the choice comes to.
 */
export interface TierOption extends Quote {
  quoteId: string
  title: string
  cost: number
  /** All quotes of this tier. */
  quotes: readonly Quote[]
  /** What the listing itself takes, when it is published or lasts longer: listing credits, the same on every option. */
  listingCost?: number
  listingQuoteId?: string
  /** What the agent has of the listing credits. */
  listingRemaining?: number | null
  /** Of the premium tier: with its add-on. */
  selectedPremiumPlus?: boolean
  disabledPremiumPlus?: boolean
  /** What the add-on costs more. */
  premiumPlusCost?: number
  /** Of the featured tier. */
  featureDuration?: FeatureDuration[]
  selectedFeatureDuration?: number
  disabledFeature?: boolean
}
