import type { ListingProduct } from '@service/bff/ManagedListing'
import { strip } from '../../base/formats/numbers'
import type { Listing } from '../listings/Listing'

export const MultiplierType = { Leads: 'leads', Views: 'views' } as const
export type MultiplierType = (typeof MultiplierType)[keyof typeof MultiplierType]

export const ProductType = { Zephra: 'zephra', PromotedListing: 'promoted-listing' } as const
export type ProductType = (typeof ProductType)[keyof typeof ProductType]

export const UpsellFeedback = { Positive: 'positive', Negative: 'negative', None: 'none' } as const
export type UpsellFeedback = (typeof UpsellFeedback)[keyof typeof UpsellFeedback]

export interface Multiplier {
  multiplierType: MultiplierType
  /** Factor by which the product increases leads or views (see `multiplierType`). Only show it if it is above 0. */
  value: number
}

export type ProductState = Pick<ListingProduct, 'productType' | 'endDate' | 'isActive' | 'isAuto'>

export interface AdProductStatus {
  listingId: number
  agentId: number
  products: ProductState[]
}

export interface UpsellContent {
  /** Rank of the listing, or 0 if it is unknown. */
  listingRanking: number
  zephraMultiplier: Multiplier
  promotedMultiplier: Multiplier
  /** Price in ad credits, or 0 without a price. */
  adCreditPrice: number
  promotedConfig: { budget: number; priority: string; duration: number }
  adProductStatus: AdProductStatus | undefined
}

const noMultiplier: Multiplier = { multiplierType: MultiplierType.Leads, value: 0 }

export const INITIAL_UPSELL_CONTENT: UpsellContent = {
  listingRanking: 0,
  zephraMultiplier: noMultiplier,
  promotedMultiplier: noMultiplier,
  adCreditPrice: 0,
  promotedConfig: { budget: 0, priority: '', duration: 0 },
  adProductStatus: {
    listingId: 0,
    agentId: 0,
    products: [{ productType: '', endDate: '', isActive: false, isAuto: false }]
  }
}

/** The service's response for one product. */
export interface MultiplierResponse {
  data: { multiplierType?: MultiplierType | null; value?: number | null }
}

export const multiplierOf = ({ data: { multiplierType, value } }: MultiplierResponse): Multiplier => ({
  multiplierType: multiplierType || MultiplierType.Leads,
  value: strip(value) || 0
})

export const constructListingDataBody = ({ listing }: { listing: Listing }) => ({
  bedrooms: String(listing.sizes?.bedrooms?.value || 1),
  district: listing.location?.districtText ?? '',
  propertyType: listing.property?.typeText,
  saleType: listing.typeCode
})
