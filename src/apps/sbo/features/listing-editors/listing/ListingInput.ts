import type { LocalizedText } from '../../../base/formats/localize'

type Maybe<T> = T | null

/** A place that exists has an identifier, one that was typed its text. */
interface LevelInput {
  id?: Maybe<string>
  nanoId?: Maybe<string>
  text?: Maybe<LocalizedText>
}

export interface LocationInput {
  level1?: Maybe<LevelInput>
  level2?: Maybe<LevelInput>
  level3?: Maybe<LevelInput>
  level5?: Maybe<LevelInput>
  /** The street. */
  address?: Maybe<LocalizedText>
  postalCode?: Maybe<string>
  block?: Maybe<string>
  unit?: Maybe<string>
  floor?: Maybe<string>
  latitude?: Maybe<number>
  longitude?: Maybe<number>
  hideUnitFloor?: Maybe<boolean>
}

export interface PictureInput {
  id?: Maybe<string | number>
  /** The name in the image store. */
  path?: Maybe<string>
  url?: Maybe<string>
  fullPath?: Maybe<string>
  width?: Maybe<number>
  height?: Maybe<number>
  caption?: Maybe<LocalizedText>
}

interface AmountInput {
  fixed: Maybe<number>
}

interface DimensionInput {
  width: Maybe<number>
  length: Maybe<number>
}

/** What a save sends. A missing member stays as it is, `null` empties it, and a list takes the place of the old one. */
export interface ListingInput {
  channelCode?: Maybe<number>
  propertyTypeCode?: Maybe<number>
  propertyGroupTypeCode?: Maybe<number>
  propertyCategoryTypeCode?: Maybe<number>
  storeyCode?: Maybe<number>
  unitTypeCode?: Maybe<number>
  directionCode?: Maybe<number>
  tenureCode?: Maybe<number>
  grossAreaMeasurementCode?: Maybe<number>
  conditionCodes?: Maybe<number[]>
  unitFeatureCodes?: Maybe<number[]>
  buildingFacilityCodes?: Maybe<number[]>
  salePrice?: Maybe<AmountInput>
  rentPrice?: Maybe<AmountInput>
  maintenanceFee?: Maybe<AmountInput>
  saleableArea?: Maybe<number>
  grossArea?: Maybe<number>
  bedroom?: Maybe<number>
  bathroom?: Maybe<number>
  storeRoom?: Maybe<number>
  carPark?: Maybe<number>
  isAuction?: Maybe<boolean>
  /** Such as "2026-01-31". */
  auctionDate?: Maybe<string>
  listingRefNo?: Maybe<string>
  extension?: {
    isCoAgency?: Maybe<boolean>
    isLiveTourAvailable?: Maybe<boolean>
    isBumiLot?: Maybe<boolean>
    availableDate?: Maybe<string>
    unexpiredLeaseYear?: Maybe<number>
    titleTypeCode?: Maybe<number>
    landTitleTypeCode?: Maybe<number>
    occupancyCode?: Maybe<number>
    saleableAreaDimension?: Maybe<DimensionInput>
    grossAreaDimension?: Maybe<DimensionInput>
  }
  location?: LocationInput
  title?: Maybe<LocalizedText>
  description?: Maybe<LocalizedText>
  videos?: { id?: Maybe<string | number>; url?: Maybe<string> }[]
  images?: PictureInput[]
  floorPlans?: PictureInput[]
  photo360s?: PictureInput[]
  /** Also on Kelvaro. */
  isPostCrossListing?: boolean
}

export type UpdateListingInput = ListingInput & { id: string }
