import { referenceData } from '../codes/referenceData'
import { localize } from '../formats/localize'
import { QuotesHelper } from '../quotes/QuotesHelper'
import type { EventFields, EventListing, UpgradeOption } from './EventFields'

const { draft } = referenceData.statusCodes

/** Returns the listing's tier. For a draft, returns the tier that the agent has selected. */
function tierOf({ status, listingProduct }: EventListing, options?: readonly UpgradeOption[] | null) {
  if (status?.code !== draft) return listingProduct && { code: listingProduct.code, name: listingProduct.label }
  const { productCode, title } = options?.find(({ selected }) => selected) ?? QuotesHelper.getPreviousTierObject(0)
  return { code: productCode, name: title }
}

const textOf = (value?: number | null) => value?.toString()

/** Returns the event parameters for a listing. */
export function listingPart(
  listing: EventListing,
  leadQuality: EventFields['leadQuality'],
  options?: readonly UpgradeOption[] | null
): Record<string, unknown> {
  const { channel, propertyType, location } = listing
  const tier = tierOf(listing, options)
  return {
    listing_id: listing.id,
    listing_channel: `${channel?.code ?? ''}:${channel?.description || channel?.text || ''}`,
    listing_price_sale: textOf(listing.salePrice?.fixed),
    listing_price_rent: textOf(listing.rentPrice?.fixed),
    listing_tier_id: textOf(tier?.code),
    listing_tier_name: tier && `${tier.code ?? ''}:${tier.name ?? ''}`,
    listing_property_type:
      propertyType?.code && propertyType.label ? `${propertyType.code}:${propertyType.label}` : propertyType?.text,
    listing_property_address_en: localize(location?.address) ?? location?.formattedAddress,
    listing_property_location_level_1: localize(location?.level1?.text),
    listing_property_location_level_2: localize(location?.level2?.text),
    listing_property_location_level_3: localize(location?.level3?.text),
    listing_property_location_level_5: localize(location?.level5?.text),
    listing_organization_id: listing.organisationId,
    listing_primary_user_id: listing.lister?.id,
    listing_secondary_user_id: listing.representationLister?.id,
    listing_lead_quality: leadQuality
  }
}
