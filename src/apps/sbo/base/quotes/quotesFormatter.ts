import { referenceData } from '../codes/referenceData'
import { translate } from '../texts/translate'
import type { Quote, TierOption } from './Quote'
import { selectedQuote } from './selectedQuote'

const { premium, featured, standard, premiumPlus } = referenceData.productCodes

type Priced = Quote & { quoteId: string; cost: number }
type Items = readonly (Quote | TierOption)[]

/** Index of Premium Plus, which comes after the premium, featured and standard tiers. */
const PREMIUM_PLUS_INDEX = 3
const indexes: Record<number, number> = {
  [premium]: 0,
  [featured]: 1,
  [standard]: 2,
  [premiumPlus]: PREMIUM_PLUS_INDEX
}

/** Returns whether the quote can be bought, which requires an ID and a price. */
const isPriced = (quote: Quote): quote is Priced => Boolean(quote.quoteId) && typeof quote.cost === 'number'

/** Returns the quotes in `items`. If `items` are tier options, returns the quotes from which they were created. */
const quotesOf = (items: Items): Quote[] => items.flatMap(item => ('quotes' in item ? item.quotes : item))

/** Marks the quote of the listing's current tier as selected and active, and enables it. */
export const markTier = (items: Items, productCode?: number | null): Quote[] =>
  quotesOf(items).map(quote => {
    const isCurrent = quote.productCode === productCode
    return { ...quote, selected: isCurrent, active: isCurrent, disabled: isCurrent ? null : quote.disabled }
  })

/**
 * Returns the index of the selected tier: 0 for premium, 1 for featured, 2 for standard, 3 for Premium Plus. The
 * indices stay the same if a tier is missing.
 */
export const getSelectedUpgradeIndex = (items?: Items | null): number | undefined =>
  indexes[items?.find(({ selected }) => selected)?.productCode ?? 0]

export const getSelectedPremiumPlus = (items?: Items | null): boolean =>
  items?.some(item =>
    'quotes' in item ? item.selectedPremiumPlus : item.selected && item.productCode === premiumPlus
  ) ?? false

/** Returns the index of the duration that is selected for the featured tier. */
export const getSelectedFeaturedDuration = (items?: Items | null): number =>
  items?.reduce((found, item) => ('quotes' in item && item.selectedFeatureDuration) || found, 0) ?? 0

interface QuoteSelection {
  /** Price quotes of a listing, or the tier options created from them. */
  items?: Items | null
  /** Index of the tier to select. By default, `selectedQuote` decides. */
  selectedTierIndex?: number
  selectedPremiumPlus?: boolean
  selectedFeatureDurationIndex?: number
}

/**
 * Turns a listing's quotes into the tier options premium, featured and standard, in this order. Leaves out tiers
 * without a quote, and doesn't change `items`.
 */
export function quotesFormatter({
  items,
  selectedTierIndex,
  selectedPremiumPlus = false,
  selectedFeatureDurationIndex = 0
}: QuoteSelection): TierOption[] | undefined {
  if (!items) return undefined
  const quotes = quotesOf(items).filter(isPriced)
  const ofTier = (code: number) => quotes.filter(({ productCode }) => productCode === code)
  const [listingQuote] = ofTier(standard)

  const optionOf = (quote: Priced, of: readonly Quote[], more: Partial<TierOption> = {}): TierOption => ({
    ...quote,
    title: quote.title ?? '',
    selected: false,
    quotes: of,
    listingCost: listingQuote?.cost,
    listingQuoteId: listingQuote?.quoteId,
    listingRemaining: listingQuote?.remaining,
    ...more
  })

  const premiumOption = () => {
    const [plain] = ofTier(premium)
    const [plus] = ofTier(premiumPlus)
    const isPlus = selectedPremiumPlus || selectedTierIndex === PREMIUM_PLUS_INDEX || !plain
    const selectedOption = isPlus && plus ? plus : plain
    if (!selectedOption) return []
    const { title, description } = plain ?? selectedOption
    return optionOf(selectedOption, [...ofTier(premium), ...ofTier(premiumPlus)], {
      title: title ?? translate('premium'),
      description,
      selectedPremiumPlus: selectedOption === plus,
      disabledPremiumPlus: !plus || plus.disabled === true,
      premiumPlusCost: plain && plus && plus.cost - plain.cost
    })
  }

  const featuredOption = () => {
    const durations = ofTier(featured)
    const index = durations[selectedFeatureDurationIndex] ? selectedFeatureDurationIndex : 0
    const selectedOption = durations[index]
    if (!selectedOption) return []
    return optionOf(selectedOption, durations, {
      featureDuration: durations.map(
        ({ quoteId, cost, originalCost, discountPercentage, productDuration, promoBase }) => ({
          quoteId,
          cost,
          originalCost,
          discountPercentage,
          productDuration,
          productPromoDuration: promoBase?.productDuration
        })
      ),
      selectedFeatureDuration: index,
      disabledFeature: durations.every(({ disabled }) => disabled)
    })
  }

  const options = [premiumOption(), featuredOption(), listingQuote ? optionOf(listingQuote, [listingQuote]) : []].flat()
  if (selectedTierIndex === undefined) return selectedQuote(options)
  const selectedTier = selectedTierIndex === PREMIUM_PLUS_INDEX ? 0 : selectedTierIndex
  for (const option of options) option.selected = indexes[option.productCode]! % PREMIUM_PLUS_INDEX === selectedTier
  return options
}
