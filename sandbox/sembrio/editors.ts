import type { Listing } from '../data/types'
import { type Answers, answerOf, type Picture } from './answers'
import { crossPostQuotes } from './crossPosts'
import { isPermitted, isWithinGracePeriod, lacksDetails, permissions, tenancyOf } from './listingDetails'
import { ownListing } from './purchases'
import { quotesOf } from './quotes'
import { type ListingInput, textErrors } from './readAnswers'
import { lists, referenceOf } from './references'
import { Rejection, type SchemaPart, type SembrioContext } from './SchemaPart'
import { addAnswers, mandatoryAreas, updateAnswers } from './saveAnswers'

const codes = [
  ...['channelCode', 'propertyTypeCode', 'propertyGroupTypeCode', 'propertyCategoryTypeCode', 'storeyCode'],
  ...['unitTypeCode', 'directionCode', 'tenureCode', 'grossAreaMeasurementCode'],
  ...['bedroom', 'bathroom', 'storeRoom', 'carPark']
]
const input = `
  ${codes.map(name => `${name}: Int`).join(' ')}
  conditionCodes: [Int!] unitFeatureCodes: [Int!] buildingFacilityCodes: [Int!]
  salePrice: PriceInput rentPrice: PriceInput maintenanceFee: PriceInput
  saleableArea: Float grossArea: Float
  isAuction: Boolean auctionDate: String listingRefNo: String
  extension: ListingExtensionInput
  location: ListingLocationInput
  title: TextInput description: TextInput
  videos: [VideoInput!] images: [PhotoInput!] floorPlans: [FloorPlanInput!] photo360s: [PanoramaInput!]
  isPostCrossListing: Boolean`

/** Creates the resolver for a field of the listing editors, which returns what the agent has entered. */
const answerResolver =
  <N extends keyof Answers, T = Answers[N]>(
    name: N,
    show: (answer: Answers[N]) => T = answer => answer as unknown as T
  ) =>
  (listing: Listing, _: unknown, c: SembrioContext) =>
    show(answerOf(c.var.world, listing, name))

type ListName = Parameters<typeof referenceOf>[0]
const referenceIn = (list: ListName) => (code: number | null) => referenceOf(list, code)
const referencesIn = (list: ListName) => (all: number[]) => lists[list].filter(({ code }) => all.includes(code))

const unitTypeOf = (code: number | null) =>
  code === -1 ? { code, description: 'Prefer not to say' } : lists.unitTypes.find(each => each.code === code)

const bedroomOf = (count: number | null) => referenceOf('bedrooms', count !== null && count > 9 ? 10 : count)

/** Returns the sale price and the rent per square foot, for the saleable and for the gross area. */
function unitPrices(listing: Listing, _: unknown, { var: { world } }: SembrioContext) {
  const per = (price: 'salePrice' | 'rentPrice', area: 'saleableArea' | 'grossArea') => {
    const [whole, size] = [answerOf(world, listing, price)?.fixed, answerOf(world, listing, area)]
    return whole && size ? { fixed: Math.floor((whole / size) * 100) / 100 } : null
  }
  const both = (price: 'salePrice' | 'rentPrice') => ({
    saleableArea: per(price, 'saleableArea'),
    grossArea: per(price, 'grossArea')
  })
  return { salePrice: both('salePrice'), rentPrice: both('rentPrice') }
}

const toImageRecords = (pictures: Picture[], { var: { world } }: SembrioContext) =>
  pictures.map(({ path, ...picture }) => {
    const url = world.address + path
    return { ...picture, path, url, fullPath: url, isKVOMedia: false }
  })
const pictures = (name: 'images' | 'floorPlans' | 'photo360s') => (listing: Listing, _: unknown, c: SembrioContext) =>
  toImageRecords(answerOf(c.var.world, listing, name), c)

/** GraphQL schema for Sembrio's own listing editors, in which agents create listings step by step. */
export const editors: SchemaPart = {
  schema: `
    extend type Mutation {
      addListing(input: AddListingInput!): ListingAnswer
      updateListing(input: UpdateListingInput!): ListingAnswer
      preValidateListing(input: PreValidateListingInput!): ValidationAnswer
    }
    type ValidationAnswer { errors: [String!] }
    input AddListingInput { ${input} }
    input UpdateListingInput { id: ID! ${input} }
    input PreValidateListingInput { id: ID ${input} }
    input PriceInput { fixed: Float }
    input DimensionInput { width: Float, length: Float }
    input VideoInput { id: ID, url: String }
    input PhotoInput {
      id: ID path: String url: String fullPath: String width: Int height: Int caption: TextInput
    }
    input FloorPlanInput { id: ID path: String url: String width: Int height: Int caption: TextInput }
    input PanoramaInput { path: String fullPath: String width: Int height: Int caption: TextInput }
    input ListingExtensionInput {
      isCoAgency: Boolean isLiveTourAvailable: Boolean isBumiLot: Boolean availableDate: String
      unexpiredLeaseYear: Int titleTypeCode: Int landTitleTypeCode: Int occupancyCode: Int
      saleableAreaDimension: DimensionInput grossAreaDimension: DimensionInput
    }
    input ListingLocationInput {
      level1: LevelInput level2: LevelInput level3: LevelInput level4: LevelInput level5: LevelInput
      address: TextInput postalCode: String block: String unit: String floor: String
      latitude: Float longitude: Float hideUnitFloor: Boolean
    }

    extend type Listing {
      propertyCategoryType: Reference
      propertyGroupType: Reference
      storey: Reference
      storeyCode: Int
      isAuction: Boolean
      auctionDate: String
      listingRefNo: String
      grossAreaMeasurement: Reference
      maintenanceFee: Price
      pricePerMeasurementCode: UnitPrices
      tenure: Reference
      unitType: Reference
      direction: Reference
      conditions: [Reference!]
      unitFeatures: [Reference!]
      buildingFacilities: [Reference!]
      bedroomRef: Described
      bathroom: Int
      storeRoom: Int
      carPark: Int
      title: LocalizedText
      description: LocalizedText
      floorPlans: [ListingImage!]
      photo360s: [Panorama!]
      videos: [ListingVideo!]
      attributes: ListingAttributes
      quotes: [Quote!]
      dorvelleQuotes: [DorvelleQuote!]
      contentUpdatedDate: String
      firstPublishedDate: String
    }
    type ListingAttributes { isRequiredUpdateLocationOptional: Boolean, mandatoryFields: [String!] }
    type DorvelleQuote { cost: Int, productCode: Int }
    type UnitPrices { salePrice: UnitPrice, rentPrice: UnitPrice }
    type UnitPrice { saleableArea: Price, grossArea: Price }
    type Described { description: String }
    type Panorama { path: String, width: Int, height: Int, caption: LocalizedText }
    type Dimension { width: Float, length: Float }
    type ListingVideo { id: ID, url: String }
    extend type ListingImage {
      url: String fullPath: String width: Int height: Int caption: LocalizedText isKVOMedia: Boolean
    }
    extend type ListingLocation {
      level4: LocationLevel postalCode: String block: String unit: String floor: String hasNoTownship: Boolean
      showPIN: Boolean carParkNo: String hideCarParkNo: Boolean hideLocationLevel3: Boolean hiddenAddress: String
    }
    extend type ListingExtension {
      isWithinMigrationGracePeriod: Boolean
      isMigrationUpdateRequired: Boolean
      legacyLandArea: String
      availableDate: String
      unexpiredLeaseYear: Int
      isCoAgency: Boolean
      isLiveTourAvailable: Boolean
      isBumiLot: Boolean
      saleableAreaDimension: Dimension
      grossAreaDimension: Dimension
      titleType: Reference
      landTitleType: Reference
      occupancies: Reference
      isOwnerStaying: Boolean
      isPetAllowed: Boolean
      isWifiIncluded: Boolean
      isUtilityIncluded: Boolean
      isVisitorAllowed: Boolean
      maximumTenant: Int
      allowedTenantGender: Described
      cookingRule: Described
    }
    type ListingPermission {
      ${permissions.map(name => `${name}: Boolean`).join(' ')}
      canEditLocationLevel3Id: Boolean
      canEditLocationLevel3Text: Boolean
      canEditLocationLevel5Id: Boolean
    }`,

  Mutation: {
    addListing: ({ input: sent }: { input: ListingInput }, c) => ({ listing: addAnswers(sent, c) }),
    updateListing({ input: { id, ...sent } }: { input: ListingInput & { id: string } }, c) {
      const listing = ownListing(id, c)
      updateAnswers(listing, sent, c)
      return { listing }
    },
    preValidateListing({ input: { id, ...sent } }: { input: ListingInput & { id?: string | null } }, c) {
      if (id) ownListing(id, c)
      // Without a listing, only the name of a township entered by hand can be validated, not a title or description.
      else if (sent.title || sent.description) throw new Rejection(400, ['INVALID_LISTING'], 'The listing is missing')
      return { errors: textErrors(sent) }
    }
  },

  types: {
    Listing: {
      propertyCategoryType: answerResolver('propertyCategoryTypeCode', referenceIn('propertyCategoryTypes')),
      propertyGroupType: answerResolver('propertyGroupTypeCode', referenceIn('propertyGroupTypes')),
      storey: answerResolver('storeyCode', referenceIn('storeys')),
      storeyCode: answerResolver('storeyCode'),
      isAuction: answerResolver('isAuction'),
      auctionDate: answerResolver('auctionDate'),
      listingRefNo: answerResolver('listingRefNo'),
      grossAreaMeasurement: answerResolver('grossAreaMeasurementCode', referenceIn('measurements')),
      maintenanceFee: answerResolver('maintenanceFee'),
      pricePerMeasurementCode: unitPrices,
      tenure: answerResolver('tenureCode', referenceIn('tenures')),
      unitType: answerResolver('unitTypeCode', unitTypeOf),
      direction: answerResolver('directionCode', referenceIn('propertyDirections')),
      conditions: answerResolver('conditionCodes', referencesIn('conditions')),
      unitFeatures: answerResolver('unitFeatureCodes', referencesIn('unitFeatures')),
      buildingFacilities: answerResolver('buildingFacilityCodes', referencesIn('buildingFacilities')),
      bedroomRef: answerResolver('bedroom', count => bedroomOf(count)),
      bathroom: answerResolver('bathroom'),
      storeRoom: answerResolver('storeRoom'),
      carPark: answerResolver('carPark'),
      title: answerResolver('title'),
      description: answerResolver('description'),
      images: pictures('images'),
      floorPlans: pictures('floorPlans'),
      photo360s: pictures('photo360s'),
      videos: answerResolver('videos'),
      attributes: (listing: Listing, _, c) => ({
        isRequiredUpdateLocationOptional: listing.isMisplaced === true,
        mandatoryFields: mandatoryAreas(answerOf(c.var.world, listing, 'propertyTypeCode'))
      }),
      quotes: (listing: Listing, _, c) => quotesOf(c.var.world, c.var.agent, listing),
      dorvelleQuotes: (listing: Listing, _, c) => crossPostQuotes(listing, c),
      contentUpdatedDate: ({ lastPosted, created }: Listing) => lastPosted ?? created,
      firstPublishedDate: ({ firstPosted }: Listing) => firstPosted,
      requestorListingPermission(listing: Listing, _, c) {
        const { projectId, placeId } = answerOf(c.var.world, listing, 'location')
        const hasTownship = placeId !== null && c.var.world.placeOfLevel(placeId, 'township') !== undefined
        return {
          ...Object.fromEntries(permissions.map(name => [name, isPermitted(listing, name)])),
          // After the first posting, agents can't change a location that they selected from the search results.
          canEditLocationLevel3Id: listing.status === 'DRAFT' || !hasTownship,
          canEditLocationLevel3Text: listing.status === 'DRAFT' || !hasTownship,
          canEditLocationLevel5Id: listing.status === 'DRAFT' || projectId === null
        }
      },
      extension(listing: Listing, _, c) {
        const extension = answerOf(c.var.world, listing, 'extension')
        return {
          ...extension,
          ...tenancyOf(listing),
          titleType: referenceOf('titleTypes', extension.titleTypeCode),
          landTitleType: referenceOf('landTitleTypes', extension.landTitleTypeCode),
          occupancies: referenceOf('occupancies', extension.occupancyCode),
          isSaleableAreaVerified: false,
          isMigrationUpdateRequired: lacksDetails(listing),
          isWithinMigrationGracePeriod: isWithinGracePeriod(listing),
          legacyLandArea: null
        }
      }
    }
  }
}
