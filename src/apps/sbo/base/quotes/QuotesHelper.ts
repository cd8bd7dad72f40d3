import { referenceData } from '../codes/referenceData'
import { translate } from '../texts/translate'
import { getFeaturedQuoteId, getQuotesForBulkReactivateExpired } from './bulkQuotes'
import type { TierOption } from './Quote'
import { quotesFormatter } from './quotesFormatter'
import { selectedQuote } from './selectedQuote'

const { featured, standard } = referenceData.productCodes

type Options = readonly TierOption[] | null | undefined

const selectedOf = (options: Options) => options?.find(({ selected }) => selected)

/**
 * Returns the IDs of the quotes to buy. If the listing has to be published or extended, the quote for that comes first.
 */
function idsOf(options: Options, paysForListing: boolean): string[] {
  const selectedOption = selectedOf(options)
  if (!selectedOption) return []
  const isWithListing = paysForListing && selectedOption.productCode !== standard && selectedOption.listingQuoteId
  return isWithListing ? [isWithListing, selectedOption.quoteId] : [selectedOption.quoteId]
}

/** Value of `quotes` in the request that publishes a listing. */
export interface PublishQuotes {
  channelCode: number
  quoteIds: string[]
}

export const getPublishUpgradeQuotes = (publish: { items: Options; channelCode: number }): PublishQuotes => ({
  channelCode: publish.channelCode,
  quoteIds: idsOf(publish.items, true)
})

interface Amounts {
  featuredCredit?: number
  adCredit?: number
  listingCredit?: number
}

/** Returns the spent credits as event parameters. */
const creditObj = ({ featuredCredit, adCredit, listingCredit }: Amounts): Record<string, unknown> => ({
  ...(featuredCredit !== undefined && { credit_featured: featuredCredit }),
  ...(adCredit !== undefined && { credit_ad: adCredit }),
  ...(listingCredit !== undefined && { credit_listing: listingCredit })
})

interface SpentCredits {
  /** Missing if nothing was bought. */
  items?: Options
  /** Whether the agent also spent listing credits, for publishing or extending the listing. */
  consumeListing?: boolean
}

function getUpgradeCostForGa({ items, consumeListing = false }: SpentCredits): Record<string, unknown> {
  const selectedOption = selectedOf(items)
  if (!selectedOption) return creditObj({ featuredCredit: 0 })
  const isStandard = selectedOption.productCode === standard
  return creditObj({
    featuredCredit: isStandard ? 0 : selectedOption.cost,
    listingCredit: isStandard || consumeListing ? selectedOption.listingCost : undefined
  })
}

export const getUpgradeCost = ({ items, isPublishListing }: { items: Options; isPublishListing?: boolean }) =>
  getUpgradeCostForGa({ items, consumeListing: isPublishListing })

function getUpgradeQuotes(publish: { items: Options; channelCode: number }): PublishQuotes
function getUpgradeQuotes(upgrade: { items: Options; isPackageMoreThanListingExpiry: boolean }): string[]
function getUpgradeQuotes(
  purchase: { items: Options } & ({ channelCode: number } | { isPackageMoreThanListingExpiry: boolean })
) {
  return 'channelCode' in purchase
    ? getPublishUpgradeQuotes(purchase)
    : idsOf(purchase.items, purchase.isPackageMoreThanListingExpiry)
}

const getSelectedProductCodeForUpgrades = (options: Options): number | undefined => selectedOf(options)?.productCode

/** Helpers for the options that `quotesFormatter` returns. */
export const QuotesHelper = {
  selectedQuote,
  getUpgradeQuotes,
  getQuotesForExistingUpgrade: (options: Options): string[] => idsOf(options, false),
  getQuotesForBulkReactivateExpired,
  getFeaturedQuoteId,
  getSelectedProductCodeForUpgrades,
  getSelectedQuoteProductCode: getSelectedProductCodeForUpgrades,
  getSelectedDisabledUpgrade: (options: Options): boolean => selectedOf(options)?.disabled === true,
  noStandard: (options: Options): boolean => !options?.some(({ productCode }) => productCode === standard),
  getSelectedAnalyticsLabelForUpgrades: (options: Options): string =>
    translate(getSelectedProductCodeForUpgrades(options) === featured ? 'feature' : 'premium'),
  getUpgradeCostForGa,
  creditObj,
  constructFinalQuotes: (choice: Parameters<typeof quotesFormatter>[0]): TierOption[] => quotesFormatter(choice) ?? [],
  /** Returns the standard tier, which drafts have until the agent selects another. */
  getPreviousTierObject: (_tier: 0) => ({ productCode: standard, title: translate('standard') })
}
