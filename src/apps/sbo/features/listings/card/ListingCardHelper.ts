import { LocationFormatter } from '../../../base/formats/LocationFormatter'
import { MeasurementFormatter } from '../../../base/formats/MeasurementFormatter'
import { NumberFormatter } from '../../../base/formats/NumberFormatter'
import { getPrice } from '../../../base/listing-labels/listingLabels'
import type { Listing } from '../../../stores/listings/Listing'

const { numberWithCommas } = NumberFormatter

const line = (...parts: (string | null | undefined)[]) => [...new Set(parts.filter(Boolean))].join(' | ')

/** What a listing's card says of it. What is not known is left out. */
export const ListingCardHelper = {
  /** The parts of the card's width that the photo and the texts take. */
  IMAGE_CONTAINER_FLEX: 0.4,
  SUMMARY_FLEX: 0.6,

  getTitle: ({ location }: Listing) => LocationFormatter.addressTitle(location),
  /** What opens the listing. Drafts may have no place yet. */
  getName: (listing: Listing): string => ListingCardHelper.getTitle(listing) || ListingCardHelper.getKind(listing),
  getAddress: ({ location }: Listing) => LocationFormatter.address(location?.address),
  getLocation: ({ location }: Listing) => LocationFormatter.addressLite(location),
  getPrice,

  getBuiltUpArea: ({ saleableArea }: Listing): string | undefined =>
    saleableArea ? `${numberWithCommas(saleableArea)} sq.ft` : undefined,
  getLandArea: ({ grossArea, grossAreaMeasurement }: Listing): string | undefined =>
    grossArea
      ? `${numberWithCommas(grossArea)} ${MeasurementFormatter.abbreviationForm(grossAreaMeasurement?.code)}`
      : undefined,

  /** What kind of home it is. */
  getKind: ({ channel, propertyType }: Listing): string => line(channel?.description, propertyType?.description),
  /** A flat has the same area twice. */
  getAreas: (listing: Listing): string =>
    line(ListingCardHelper.getBuiltUpArea(listing), ListingCardHelper.getLandArea(listing))
}
