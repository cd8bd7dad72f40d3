import type { ProductEligibility } from '@service/bff/BffApi'
import type { Glyph } from '@vimble/icon/Glyph'
import type { FormatMessage } from '../../base/contexts/useLocalize'
import { formatSimpleDayMonth } from '../../base/dates/formats'
import type { TextId } from '../../base/texts/Texts'
import { Flash } from '../../kit/icons/Flash'
import { Leads } from '../../kit/icons/Leads'
import { PromotedListing } from '../../kit/icons/PromotedListing'
import {
  MultiplierType,
  type ProductState,
  ProductType,
  type UpsellContent
} from '../../stores/ad-products/upsellContent'

export interface SummaryRow {
  key: string
  title: string
  /** Price of an active product, or the benefit of an inactive one. Empty if unknown. */
  description: string
  icon: Glyph
  eligible: boolean
  id: string
  /** Empty if the product is active. */
  buttonText?: string
  onButtonPress?: () => void
}

interface ContentDataOptions {
  formatMessage: FormatMessage
  eligibleProducts?: readonly ProductEligibility[]
  upsellContent: UpsellContent
  products?: readonly ProductState[]
  /** Products that were just bought. If set, the prices of all other active products are hidden. */
  bought?: readonly string[]
  handleZephraModal: () => void
  handlePromoteModal: () => void
  /** Whether campaigns are paid in ad credits. */
  adCreditsEnabled: boolean
}

const summaryIcons: Record<string, { icon: Glyph; id: string }> = {
  [ProductType.Zephra]: { icon: Flash, id: 'zephra-summary' },
  [ProductType.PromotedListing]: { icon: PromotedListing, id: 'promote-summary' }
}

/** Returns a row for each ad product that the listing has or could have. */
export function contentData(options: ContentDataOptions): SummaryRow[] {
  const { formatMessage, eligibleProducts = [], products = [], upsellContent, adCreditsEnabled } = options
  const { adCreditPrice, promotedConfig, zephraMultiplier, promotedMultiplier } = upsellContent
  const terms: Record<string, { price: number | string; type: MultiplierType; multiplier: number }> = {
    [ProductType.Zephra]: { price: adCreditPrice, type: MultiplierType.Leads, multiplier: zephraMultiplier.value },
    [ProductType.PromotedListing]: {
      price: adCreditsEnabled ? promotedConfig.budget : promotedConfig.budget.toFixed(2),
      type: MultiplierType.Views,
      multiplier: promotedMultiplier.value
    }
  }

  const rows = eligibleProducts.map(({ product, eligible }): SummaryRow => {
    const state = products.find(({ productType }) => productType === product)
    const { price = 0, type = MultiplierType.Views, multiplier = 0 } = terms[product] ?? {}
    const text = (part: string, values?: Record<string, string | number | undefined>) =>
      formatMessage({ id: `upsell.summary.content.${product}.${part}` as TextId }, values)
    const inAdCredits = product === ProductType.PromotedListing && adCreditsEnabled
    const promise = multiplier > 0 ? text(`description.inactive.${type}`, { multiplier }) : ''
    const isKnown = options.bought?.includes(product) ?? true
    const cost = isKnown ? text(`description.active${inAdCredits ? '.ac' : ''}`, { price }) : ''
    const date = formatSimpleDayMonth(state?.endDate) ?? undefined
    // The end date of a product that was just bought may not have loaded yet.
    const stage = state?.isActive ? (date ? 'active' : 'started') : 'inactive'
    return {
      key: product,
      eligible,
      title: text(`title.${stage}`, { date }),
      description: state?.isActive ? cost : promise,
      buttonText: state?.isActive ? '' : text('cta.activate'),
      onButtonPress: product === ProductType.Zephra ? options.handleZephraModal : options.handlePromoteModal,
      ...(summaryIcons[product] ?? { icon: Flash, id: 'leads-default' })
    }
  })
  return [
    {
      key: 'none',
      title: formatMessage({ id: 'upsell.summary.content.default.title' }),
      description: formatMessage({ id: 'upsell.summary.content.default.description' }),
      icon: Leads,
      eligible: true,
      id: 'leads-summary'
    },
    ...rows
  ]
}
