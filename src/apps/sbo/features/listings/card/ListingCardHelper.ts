import { LocationFormatter } from '../../../base/formats/LocationFormatter'
import { MeasurementFormatter } from '../../../base/formats/MeasurementFormatter'
import { NumberFormatter } from '../../../base/formats/NumberFormatter'
import { getPrice } from '../../../base/listing-labels/listingLabels'
import type { Listing } from '../../../stores/listings/Listing'

const { numberWithCommas } = NumberFormatter

const line = (...parts: (string | null | undefined)[]) => [...new Set(parts.filter(Boolean))].join(' | ')

/** Texts on a listing's card. Missing values are left out. */
export const ListingCardHelper = {
  /** Fraction of the card's width for the photo. */
  IMAGE_CONTAINER_FLEX: 0.4,
  /** Fraction of the card's width for the texts. */
  SUMMARY_FLEX: 0.6,

  getTitle: ({ location }: Listing) => LocationFormatter.addressTitle(location),
  /**
   * Returns the listing's title. Drafts without a location have none, so their channel and property type are returned.
   */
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

  getKind: ({ channel, propertyType }: Listing): string => line(channel?.description, propertyType?.description),
  /** Returns the built-up and the land area. Flats have the same value for both, which is shown once. */
  getAreas: (listing: Listing): string =>
    line(ListingCardHelper.getBuiltUpArea(listing), ListingCardHelper.getLandArea(listing))
}
