import type { LocalizedText } from '../../../base/formats/localize'

type Maybe<T> = T | null

/**
 * A place at one level, such as the city. Has an ID if it comes from the search, or a text if it was entered by hand.
 */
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
  /** Name of the street. */
  address?: Maybe<LocalizedText>
  postalCode?: Maybe<string>
  block?: Maybe<string>
  unit?: Maybe<string>
  floor?: Maybe<string>
  latitude?: Maybe<number>
  longitude?: Maybe<number>
  hideUnitFloor?: Maybe<boolean>
}

interface PictureInput {
  /** Path of the photo in the image store. */
  path?: Maybe<string>
  width?: Maybe<number>
  height?: Maybe<number>
  caption?: Maybe<LocalizedText>
}

export interface FloorPlanInput extends PictureInput {
  id?: Maybe<string | number>
  url?: Maybe<string>
}

export interface PhotoInput extends FloorPlanInput {
  fullPath?: Maybe<string>
}

/** A 360° photo. */
export interface PanoramaInput extends PictureInput {
  fullPath?: Maybe<string>
}

interface AmountInput {
  fixed: Maybe<number>
}

interface DimensionInput {
  width: Maybe<number>
  length: Maybe<number>
}

/**
 * Input of the mutations that save a listing. A missing property stays unchanged, `null` clears a value, and a list
 * replaces the old list.
 */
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
  /** Date without time, such as "2026-01-31". */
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
  description?: { en_GB?: Maybe<string>; ms_MY?: Maybe<string> }
  videos?: { id?: Maybe<string | number>; url?: Maybe<string> }[]
  images?: PhotoInput[]
  floorPlans?: FloorPlanInput[]
  photo360s?: PanoramaInput[]
  /** Whether to save the changes on Kelvaro, too. */
  isPostCrossListing?: boolean
}

export type UpdateListingInput = ListingInput & { id: string }
