import { referenceData } from '../../base/codes/referenceData'

/** An area with optional dimensions, as entered by the agent. */
export interface AreaDimension {
  area: string
  dimensionWidth: string
  dimensionLength: string
}

/** Number of rooms: one of the preset options, or a number entered by hand in `more`. */
export interface RoomCount {
  code: number | null
  more: string
}

/** The property details as entered by the agent, in both listing editors. Numbers are strings without commas. */
export interface Step2Data {
  channelCode: number | null
  /** Null for rentals. */
  isAuction: boolean | null
  /** A date as returned by the service, or in the format "2026-01-31". */
  auctionDate: string | null
  isCoAgency: boolean | null
  listingRefNo: string
  salePrice: string
  rentPrice: string
  /** Unit of the land area. */
  measurementUnit: number
  /** In square feet. */
  builtUpArea: AreaDimension
  landArea: AreaDimension
  bedroom: RoomCount
  storeRoom: RoomCount
  bathroom: RoomCount
  carPark: RoomCount
  unitTypeCode: number | null
  directionCode: number | null
  conditionCodes: number[]
  tenureCode: number | null
  titleTypeCode: number | null
  landTitleTypeCode: number | null
  unexpiredLeaseYear: string
  occupancyCode: number | null
  isBumiLot: boolean | null
  /** Date from which the property is available, in the same formats as `auctionDate`. */
  availableDate: string | null
  maintenanceFee: string
  unitFeatureCodes: number[]
  buildingFacilityCodes: number[]
}

export const noDimension: AreaDimension = { area: '', dimensionWidth: '', dimensionLength: '' }
const noCount: RoomCount = { code: null, more: '' }

export const emptyStep2Data: Step2Data = {
  channelCode: null,
  isAuction: null,
  auctionDate: null,
  isCoAgency: null,
  listingRefNo: '',
  salePrice: '',
  rentPrice: '',
  measurementUnit: referenceData.measurementCodes.squarefeet,
  builtUpArea: noDimension,
  landArea: noDimension,
  bedroom: noCount,
  storeRoom: noCount,
  bathroom: noCount,
  carPark: noCount,
  unitTypeCode: null,
  directionCode: null,
  conditionCodes: [],
  tenureCode: null,
  titleTypeCode: null,
  landTitleTypeCode: null,
  unexpiredLeaseYear: '',
  occupancyCode: null,
  isBumiLot: null,
  availableDate: null,
  maintenanceFee: '',
  unitFeatureCodes: [],
  buildingFacilityCodes: []
}
