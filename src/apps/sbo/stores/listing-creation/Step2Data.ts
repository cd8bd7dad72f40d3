import { referenceData } from '../../base/codes/referenceData'

/** An area with the two sides that may stand beside it, all as they are typed. */
export interface AreaDimension {
  area: string
  dimensionWidth: string
  dimensionLength: string
}

/** One of the offered counts, or a typed one. */
export interface RoomCount {
  code: number | null
  more: string
}

/** The details of a property as an agent writes them, in both editors. Texts of numbers have no commas. */
export interface Step2Data {
  channelCode: number | null
  /** Nothing for a rental. */
  isAuction: boolean | null
  /** As the service sends it, or such as "2026-01-31". */
  auctionDate: string | null
  isCoAgency: boolean | null
  listingRefNo: string
  salePrice: string
  rentPrice: string
  /** Of the land. */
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
  /** Like the date of the auction. */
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
