import { LocationFormatter } from '../../../base/formats/LocationFormatter'
import { MeasurementFormatter } from '../../../base/formats/MeasurementFormatter'
import { NumberFormatter } from '../../../base/formats/NumberFormatter'
import { getPrice } from '../../../base/listing-labels/listingLabels'
import type { Listing } from '../../../stores/listings/Listing'

const { numberWithCommas } = NumberFormatter

const line = (...parts: (string | null | undefined)[]) => [...new Set(parts.filter(Boolean))].join(' | ')

/** Texts on a listing's card. Missing values are left out. */
export const ListingCardHelper = {
  /** Fractions of the card's width for the photo and for the texts. */
  IMAGE_CONTAINER_FLEX: 0.4,
  SUMMARY_FLEX: 0.6,

  getTitle: ({ location }: Listing) => LocationFormatter.addressTitle(location),
  /** Returns the text that opens the listing. Drafts may have no location yet. */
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

  /** Returns the channel and the property type. */
  getKind: ({ channel, propertyType }: Listing): string => line(channel?.description, propertyType?.description),
  /** Returns the built-up and the land area. Flats have the same value for both, which is shown once. */
  getAreas: (listing: Listing): string =>
    line(ListingCardHelper.getBuiltUpArea(listing), ListingCardHelper.getLandArea(listing))
}
