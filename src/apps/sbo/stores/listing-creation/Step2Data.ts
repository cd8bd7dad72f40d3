/** An area with the two sides that may stand beside it, all as they are typed. */
interface Dimension {
  dimensionWidth: string
  dimensionLength: string
  dimensionWidthError: boolean
  dimensionLengthError: boolean
}

/** A count is one of the offered codes, or typed. */
interface Count {
  code: number | null
  more: string
  error?: string
}

/** The details of the property, as the second step of the newer editor has them. */
export interface Step2Data {
  channelCode: number | null
  isAuction: boolean
  /** An ISO date. */
  auctionDate: string | null
  isCoAgency: boolean
  listingRefNo: string
  price: { fixedPrice: string; priceError?: string }
  pricePsf: { builtUp: string; landArea: string }
  measurementUnit: number | null
  areaDimension: Dimension & { builtUpArea: string; builtUpAreaError?: string }
  landAreaDimension: Dimension & { landArea: string; landAreaError?: string; enableDecimalForLandArea: boolean }
  bedroom: Count
  storeRoom: Count
  bathroom: Count
  carPark: Count
  unitTypeCode: number | null
  directionCode: number | null
  conditionCodes: number[]
  tenureCode: number | null
  titleTypeCode: number | null
  landTitleTypeCode: number | null
  unexpiredLeaseYear: string
  occupancyCode: number | null
  isBumiLot: boolean | null
  availableDate: string | null
  maintenanceFee: string
  unitFeatureCodes: number[]
  buildingFacilityCodes: number[]
}

const noDimension: Dimension = {
  dimensionWidth: '',
  dimensionLength: '',
  dimensionWidthError: false,
  dimensionLengthError: false
}
const noCount: Count = { code: null, more: '' }

export const emptyStep2Data: Step2Data = {
  channelCode: null,
  isAuction: false,
  auctionDate: null,
  isCoAgency: false,
  listingRefNo: '',
  price: { fixedPrice: '' },
  pricePsf: { builtUp: '-', landArea: '-' },
  measurementUnit: null,
  areaDimension: { ...noDimension, builtUpArea: '' },
  landAreaDimension: { ...noDimension, landArea: '', enableDecimalForLandArea: false },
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
