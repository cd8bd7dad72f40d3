import { referenceData } from '../../../base/codes/referenceData'
import { DEFAULT_SELECTION_ITEMS } from '../../../stores/listing-creation/constants'
import type { AreaDimension, RoomCount, Step2Data } from '../../../stores/listing-creation/Step2Data'
import type { EditedListing } from '../listing/EditedListing'
import type { ListingInput } from '../listing/ListingInput'
import { numberOf } from './numberOf'
import type { SaleTerms } from './SaleTermsFields'

const { channelCodes, measurementCodes } = referenceData

/** Ten or more, in older listings. */
export const MANY = -10

export type PriceField = 'salePrice' | 'rentPrice'

/** The prices that a listing has. The newer editor asks for one, and leaves the other as it is. */
export function pricesOf(channelCode: number | null, isNewer: boolean): PriceField[] {
  if (channelCode === channelCodes.sale) return ['salePrice']
  return channelCode === channelCodes.both && !isNewer ? ['salePrice', 'rentPrice'] : ['rentPrice']
}

const textOf = (value?: number | null) => String(value ?? '')
const codesOf = (entries?: readonly { code?: number | null }[] | null) =>
  entries?.flatMap(({ code }) => code ?? []) ?? []
const dateOf = (date: unknown) => (date ? String(date) : null)

const areaOf = (area?: number | null, sides?: { width?: number | null; length?: number | null } | null) => ({
  area: textOf(area),
  dimensionWidth: textOf(sides?.width),
  dimensionLength: textOf(sides?.length)
})

function countOf(count?: number | null): RoomCount {
  const isOffered = typeof count === 'number' && count !== 0 && count <= DEFAULT_SELECTION_ITEMS
  return isOffered ? { code: count, more: '' } : { code: null, more: textOf(count) }
}

export const termsOf = (listing: EditedListing): SaleTerms => ({
  channelCode: listing.channel?.code ?? channelCodes.sale,
  isAuction: listing.isAuction ?? null,
  auctionDate: dateOf(listing.auctionDate),
  isCoAgency: listing.extension?.isCoAgency ?? null,
  listingRefNo: listing.listingRefNo ?? ''
})

/** What a listing says, as the form has it. */
export function dataOf(listing: EditedListing): Step2Data {
  const { extension } = listing
  return {
    ...termsOf(listing),
    salePrice: textOf(listing.salePrice?.fixed),
    rentPrice: textOf(listing.rentPrice?.fixed),
    measurementUnit: listing.grossAreaMeasurement?.code ?? measurementCodes.squarefeet,
    builtUpArea: areaOf(listing.saleableArea, extension?.saleableAreaDimension),
    landArea: areaOf(listing.grossArea, extension?.grossAreaDimension),
    bedroom: countOf(listing.bedroom),
    storeRoom: countOf(listing.storeRoom),
    bathroom: countOf(listing.bathroom),
    carPark: countOf(listing.carPark),
    unitTypeCode: listing.unitType?.code ?? null,
    directionCode: listing.direction?.code ?? null,
    conditionCodes: codesOf(listing.conditions),
    tenureCode: listing.tenure?.code ?? null,
    titleTypeCode: extension?.titleType?.code ?? null,
    landTitleTypeCode: extension?.landTitleType?.code ?? null,
    unexpiredLeaseYear: textOf(extension?.unexpiredLeaseYear),
    occupancyCode: extension?.occupancies?.code ?? null,
    isBumiLot: extension?.isBumiLot ?? null,
    availableDate: dateOf(extension?.availableDate),
    maintenanceFee: textOf(listing.maintenanceFee?.fixed),
    unitFeatureCodes: codesOf(listing.unitFeatures),
    buildingFacilityCodes: codesOf(listing.buildingFacilities)
  }
}

function sidesOf({ dimensionWidth, dimensionLength }: AreaDimension) {
  const [width, length] = [numberOf(dimensionWidth), numberOf(dimensionLength)]
  return width === null && length === null ? null : { width, length }
}

const sentCount = ({ code, more }: RoomCount) => code ?? numberOf(more)

/** A date that nobody has touched is left out: its day depends on where the phone is. */
export const termsInput = (
  { channelCode, isAuction, auctionDate, listingRefNo }: SaleTerms,
  listing?: EditedListing
): ListingInput => ({
  channelCode,
  isAuction,
  ...(auctionDate !== dateOf(listing?.auctionDate) && { auctionDate }),
  listingRefNo: listingRefNo.trim() || null
})

/** What a save sends. */
export function inputOf(data: Step2Data, listing: EditedListing | undefined, isNewer: boolean): ListingInput {
  const { availableDate } = data
  return {
    ...(isNewer && termsInput(data, listing)),
    ...Object.fromEntries(pricesOf(data.channelCode, isNewer).map(name => [name, { fixed: numberOf(data[name]) }])),
    grossAreaMeasurementCode: data.measurementUnit,
    saleableArea: numberOf(data.builtUpArea.area),
    grossArea: numberOf(data.landArea.area),
    bedroom: sentCount(data.bedroom),
    storeRoom: sentCount(data.storeRoom),
    bathroom: sentCount(data.bathroom),
    carPark: sentCount(data.carPark),
    unitTypeCode: data.unitTypeCode,
    directionCode: data.directionCode,
    conditionCodes: data.conditionCodes,
    tenureCode: data.tenureCode,
    maintenanceFee: { fixed: numberOf(data.maintenanceFee) },
    unitFeatureCodes: data.unitFeatureCodes,
    buildingFacilityCodes: data.buildingFacilityCodes,
    extension: {
      ...(isNewer && { isCoAgency: data.isCoAgency }),
      saleableAreaDimension: sidesOf(data.builtUpArea),
      grossAreaDimension: sidesOf(data.landArea),
      titleTypeCode: data.titleTypeCode,
      landTitleTypeCode: data.landTitleTypeCode,
      unexpiredLeaseYear: numberOf(data.unexpiredLeaseYear),
      occupancyCode: data.occupancyCode,
      isBumiLot: data.isBumiLot,
      ...(availableDate !== dateOf(listing?.extension?.availableDate) && { availableDate })
    }
  }
}
