import { FieldName } from '@core/database/FieldName'
import { landSubTypes } from '@feature/listing-creation/draft/locationConstants'
import { usesOf } from '@feature/listing-creation/draft/usesOf'
import type { FeatureFlag } from '../../../base/constants/features'
import { FurnishingCode, ListingSubType, PriceType, TenancyType } from '../../../base/constants/listingCodes'
import { AppActions, ListingActions } from '../store/actions'
import { resetFieldsInStore, updateListingInStore } from '../store/fields'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingData } from '../store/ListingData'
import type { FieldPath } from '../store/paths'
import { isDeepEqual } from '../store/records'
import { isFieldDisabled } from '../tables/isFieldDisabled'
import type { ConditionName } from '../tables/names'
import { isCorporateAccount } from './accounts'
import { type Facts, factsOf, isShownInOtherEditors } from './facts'
import { clearFurnishingFeatures, clearRoomFeatures, clearUnitFeatures } from './features'
import { optionsIn } from './groups'
import { postalCodeOptions } from './referenceMappers'

/**
 * Returns whether a field is shown. With `apply`, the condition may also change the listing, for example by clearing
 * hidden fields. These changes are marked `isAutomatic`.
 */
export type Condition = (store: Lcv3Store, apply: boolean) => boolean

export const isFeatureEnabled = (store: Lcv3Store, flag: FeatureFlag): boolean => Boolean(store.globals.features[flag])

/** Creates a condition that clears the `dependentFields` when it isn't met. */
const showWhen =
  (isMet: (facts: Facts, store: Lcv3Store) => boolean, dependentFields: readonly FieldPath[] = []): Condition =>
  (store, apply) => {
    const isShown = isMet(factsOf(store), store)
    if (!isShown) resetFieldsInStore(store, dependentFields, apply)
    return isShown
  }

/** Creates the condition that the app's other listing editors use for the field. */
const showLikeOtherEditors = (field: FieldName, dependentFields: readonly FieldPath[]) =>
  showWhen((_, store) => isShownInOtherEditors(store, field), dependentFields)

const unitFields = <M extends string>(...members: M[]) =>
  members.map(member => `listing.data.propertyUnit.${member}` as const)

/**
 * Creates the condition for one of the two rental type fields. Homes and commercial property have separate fields,
 * because only homes have rooms for rent, and only commercial property has shared space.
 */
const rentalTypeCondition =
  (isCommercial: boolean, unavailableType: string): Condition =>
  (store, apply) => {
    const facts = factsOf(store)
    const isShown = facts.isCommercial === isCommercial && facts.isForRent
    const isForeign = isShown ? store.listing.data.rentalType === unavailableType : facts.isForSale
    if (isForeign) resetFieldsInStore(store, ['listing.data.rentalType'], apply)
    return isShown
  }

/**
 * Creates the condition for a field that is only needed if the building was entered by hand. For other buildings, the
 * project has the value.
 */
const manualEntryCondition =
  (isMet: (facts: Facts) => boolean, dependentFields: FieldPath): Condition =>
  (store, apply) =>
    store.listing.isTemporaryProperty && showWhen(isMet, [dependentFields])(store, apply)

/** Clears the district of an HDB flat, because the service derives it from the estate. */
const hasOwnDistrict = manualEntryCondition(({ type }) => type !== 'HDB', 'listing.data.location.districtCode')

/**
 * Creates the condition that shows the number of bedrooms or, with `isForRooms`, the room type (only for rooms for
 * rent). For commercial property and land, the condition also clears the bathrooms.
 */
const roomsCondition =
  (isForRooms: boolean, dependentFields: FieldPath): Condition =>
  (store, apply) => {
    const { isCommercial, isResidentialLand, isRoom } = factsOf(store)
    const hasRooms = !isCommercial && !isResidentialLand
    if (hasRooms && isRoom === isForRooms) return true
    const { data, fetchedData } = store.listing
    // Keep the bathrooms of offices if they were entered in another listing editor, which asks for them.
    const isUnchanged =
      Boolean(isCommercial && fetchedData?.isCommercial) &&
      fetchedData?.sizes.bathrooms.value === data.sizes.bathrooms.value
    resetFieldsInStore(
      store,
      hasRooms || isUnchanged ? [dependentFields] : [dependentFields, 'listing.data.sizes.bathrooms.value'],
      apply
    )
    return false
  }

const landCondition = (isForPlots: boolean): Condition => {
  const hasLand = showLikeOtherEditors(FieldName.UnitDetailsLandSizeUom, ['listing.data.sizes.landArea.0'])
  return (store, apply) => {
    const { type } = factsOf(store)
    const isPlot = type === 'CBLOC' || landSubTypes.includes(type ?? '')
    return hasLand(store, apply) && isPlot === isForPlots
  }
}

const isFurnished = ({ furnishing }: Facts) => Boolean(furnishing) && furnishing !== FurnishingCode.Unfur

/**
 * Creates the condition for one of the two furniture fields: for whole homes, or for rooms for rent. The field is
 * hidden if the listing has the rental type `otherRental`.
 */
const furnitureCondition =
  (otherRental: string, clear: (store: Lcv3Store, apply: boolean) => void): Condition =>
  (store, apply) => {
    const facts = factsOf(store)
    const isOther = store.listing.data.rentalType === otherRental
    if (facts.isCommercial || !isFurnished(facts) || isOther) clear(store, apply)
    return !facts.isCommercial && !facts.isResidentialLand && !isOther && isFurnished(facts)
  }
const furnishingConditionalMapper = furnitureCondition(ListingSubType.Room, clearFurnishingFeatures)
const roomFurnishingConditionalMapper = furnitureCondition(ListingSubType.Unit, clearRoomFeatures)

const furnishingCodeCondition =
  (rental: string, furniture: Condition): Condition =>
  (store, apply) => {
    const { isCommercial, isResidentialLand } = factsOf(store)
    if (isCommercial === false && !isResidentialLand && store.listing.data.rentalType === rental) return true
    if (isResidentialLand) resetFieldsInStore(store, unitFields('furnishingCode'), apply)
    furniture(store, apply)
    return false
  }

export const isPriceOnRequest = ({ listing }: Lcv3Store): boolean =>
  listing.data.price.type === PriceType.PriceOnEnquiry

const priceCondition =
  (isForRentals: boolean): Condition =>
  (store, apply) => {
    const isOnRequest = isPriceOnRequest(store)
    const { data, fetchedData } = store.listing
    // Clear the amount if the agent changes the price to "on request". Keep it if the listing was loaded like that,
    // because other listing editors may save an amount with a price on request.
    const isUnchanged = isDeepEqual(fetchedData?.price, data.price)
    if (isOnRequest && !isUnchanged) resetFieldsInStore(store, ['listing.data.price.value'], apply)
    return !isOnRequest && factsOf(store).isForRent === isForRentals
  }

const isBusinessSpace = ({ isCommercial, isCommercialLand }: Facts) => Boolean(isCommercial) && !isCommercialLand

const hasAirConditioning = ({ isCommercial, propertyUnit }: ListingData) =>
  Boolean(isCommercial) && propertyUnit.features.some(({ code }) => code === 'ARCON')

const hasPostalCodeChoice = (store: Lcv3Store) => postalCodeOptions(store).length > 1

export const ConditionalRendingFunctions: Readonly<Record<ConditionName, Condition>> = {
  // If the building's type isn't available for this kind of property, clear the building: it was chosen before the
  // agent switched between residential and commercial property. `answerField` restores it when the agent returns.
  isCommercialConditionalMapper(store, apply) {
    const { typeGroup } = factsOf(store)
    const groups = optionsIn(store, 'propertyTypes')
    const isForeign = typeGroup && groups.length > 0 && !groups.some(({ code }) => code === typeGroup)
    if (apply && isForeign && !isFieldDisabled(store, 'listing.data.property.typeGroup')) {
      const payload = { media: { propertyFloorplans: [], property: [], excluded: [] } }
      store.listingDispatch({ type: ListingActions.ResetListing, isAutomatic: true })
      store.listingDispatch({ type: ListingActions.UpdateListingData, payload, isAutomatic: true })
      updateListingInStore(store, 'listing.isTemporaryProperty', false, apply)
      store.appDispatch({ type: AppActions.UpdateProjectDetails, payload: null })
    }
    return true
  },
  rentalTypeResidentialConditionalMapper: rentalTypeCondition(false, ListingSubType.Shared),
  rentalTypeCommercialConditionalMapper: rentalTypeCondition(true, ListingSubType.Room),
  // Don't clear the availability date here: the other listing editors also ask for it when the property is for sale.
  rentTermsConditionalMapper: showWhen(({ isForRent }) => isForRent, ['listing.data.leaseTermCode']),
  tenancyConditionalMapper: showWhen(
    ({ isForSale }) => isForSale,
    unitFields('tenancy.value', 'tenancy.tenantedUntilDate')
  ),
  tenantedUntilConditionalMapper: showWhen(
    ({ isForSale }, { listing }) => isForSale && listing.data.propertyUnit.tenancy.value === TenancyType.Tenanted,
    unitFields('tenancy.tenantedUntilDate')
  ),
  corporateAccountConditionalMapper: isCorporateAccount,

  locationDetailsConditionalMapper: ({ listing: { isTemporaryProperty, data } }) =>
    isTemporaryProperty || Boolean(data.property.id || data.property.temporaryId),
  postalCodeChoiceConditionalMapper: store => !store.listing.isTemporaryProperty && hasPostalCodeChoice(store),
  postalCodeFixedConditionalMapper: store => !store.listing.isTemporaryProperty && !hasPostalCodeChoice(store),
  temporaryPropertyConditionalMapper: ({ listing }) => listing.isTemporaryProperty,
  projectConditionalMapper: ({ listing }) => !listing.isTemporaryProperty,
  // Without a type, the field is hidden but keeps its value, because a new property group clears the type for a moment.
  districtConditionalMapper: (store, apply) => hasOwnDistrict(store, apply) && Boolean(factsOf(store).type),
  hdbEstateCodeConditionalMapper: manualEntryCondition(
    ({ typeGroup }) => typeGroup === 'H',
    'listing.data.location.hdbEstateCode'
  ),
  completionYearConditionalMapper: showLikeOtherEditors(FieldName.CompletionYear, ['listing.data.property.topYear']),

  residentialRoomsConditionalMapper: roomsCondition(false, 'listing.data.sizes.bedrooms.value'),
  residentialRoomTypeConditionalMapper: roomsCondition(true, 'listing.data.propertyUnit.roomType'),
  roomTypeConditionalMapper: showWhen(
    ({ isCommercial, isRoom, type }) => !isCommercial && isRoom && type !== 'RLAND' && type !== 'CLAND'
  ),
  hdbTypeConditionalMapper: showLikeOtherEditors(FieldName.UnitDetailsHdbTypeCode, unitFields('hdbTypeCode')),
  // Rooms store their size under the same path, so don't clear it for them.
  floorAreaConditionalMapper: (store, apply) =>
    showWhen(
      () => isShownInOtherEditors(store, FieldName.UnitDetailsFloorSizeValue),
      isShownInOtherEditors(store, FieldName.UnitDetailsRoomSizeValue) ? [] : ['listing.data.sizes.floorArea.0']
    )(store, apply),
  roomSizeConditionalMapper: showLikeOtherEditors(FieldName.UnitDetailsRoomSizeValue, []),
  landAreaConditionalMapper: landCondition(false),
  plotAreaConditionalMapper: landCondition(true),
  floorDetailsConditionalMapper: showWhen(
    ({ isResidentialLand, isCommercialLand }) => !isResidentialLand && !isCommercialLand,
    ['listing.data.propertyUnit.floorLevelCode', 'listing.data.location.unit']
  ),
  sellerConditionalMapper: showLikeOtherEditors(
    FieldName.UnitDetailsSellerResidency,
    unitFields('sellerResidency', 'quotaSpr', 'quotaEthnic')
  ),
  quotaSprConditionalMapper: showLikeOtherEditors(FieldName.UnitDetailsQuotaSpr, unitFields('quotaSpr')),
  tenancyRulesConditionalMapper: showWhen(
    ({ isCommercial, isRoom }) => !isCommercial && isRoom,
    unitFields(
      'maxTenants',
      'tenantGender',
      'cookingType',
      'petFriendly',
      'ownerStays',
      'wifiIncluded',
      'utilitiesIncluded',
      'visitorsAllowed'
    )
  ),
  // The flag only hides the field. The answer stays, because other listing editors offer the field without the flag.
  diversityFriendlyConditionalMapper: (store, apply) =>
    showWhen(
      ({ isCommercial, isForRent, isResidentialLand }) => isCommercial === false && isForRent && !isResidentialLand,
      unitFields('diversityFriendly')
    )(store, apply) && isFeatureEnabled(store, 'diversity-friendly'),
  residentialFurnishingCodeConditionalMapper: furnishingCodeCondition(ListingSubType.Unit, furnishingConditionalMapper),
  residentialRoomFurnishingCodeConditionalMapper: furnishingCodeCondition(
    ListingSubType.Room,
    roomFurnishingConditionalMapper
  ),
  furnishingConditionalMapper,
  roomFurnishingConditionalMapper,
  unitFeaturesConditionalMapper(store, apply) {
    const { isResidentialLand, isCommercialLand, isRoom } = factsOf(store)
    const isShown = !isResidentialLand && !isCommercialLand && !isRoom
    clearUnitFeatures(store, isShown, apply)
    return isShown
  },

  // The condition of commercial property and the furnishing of homes share a path, so don't clear it for homes.
  unitConditionConditionalMapper: (store, apply) =>
    showWhen(
      () => isShownInOtherEditors(store, FieldName.UnitDetailsCondition),
      factsOf(store).isCommercial ? unitFields('furnishingCode') : []
    )(store, apply),
  propertyUseConditionalMapper(store, apply) {
    const { isCommercial, type } = factsOf(store)
    const isShown = Boolean(isCommercial) && (type === 'FAC' || type === 'LIGHT')
    const { data, fetchedData } = store.listing
    const { propertyUses } = data.propertyUnit
    // Clear uses that this property type can't have, unless another listing editor has saved them for it.
    const loaded = type === fetchedData?.property.typeCode ? fetchedData.propertyUnit.propertyUses : []
    const codesToKeep = [...usesOf(type, propertyUses), ...loaded].map(({ code }) => code)
    const uses = isShown ? propertyUses.filter(({ code }) => codesToKeep.includes(code)) : []
    updateListingInStore(store, 'listing.data.propertyUnit.propertyUses', uses, apply)
    return isShown
  },
  buildingDetailsConditionalMapper: showWhen(
    ({ isCommercial, typeGroup, type }) => Boolean(isCommercial) && typeGroup === 'I' && type !== 'DORM',
    unitFields('ramp', 'isHighCeiling', 'ceilingHeight', 'floorLoadingCategory', 'floorLoading')
  ),
  ceilingHeightConditionalMapper: showWhen(
    (_, { listing }) => listing.data.propertyUnit.isHighCeiling === true,
    unitFields('ceilingHeight')
  ),
  airConditioningConditionalMapper(store, apply) {
    const { data, fetchedData } = store.listing
    const { centralAircon } = data.propertyUnit
    const isShown = hasAirConditioning(data)
    // Keep an answer from another listing editor, which asks for it even without this feature.
    const isUnchanged = fetchedData?.propertyUnit.centralAircon === centralAircon && !hasAirConditioning(fetchedData)
    const hiddenValue = data.isCommercial && isUnchanged ? centralAircon : null
    // Don't override the agent's answer.
    const value = isShown ? (centralAircon ?? true) : hiddenValue
    updateListingInStore(store, 'listing.data.propertyUnit.centralAircon', value, apply)
    return isShown
  },
  electricityConditionalMapper: showWhen(isBusinessSpace, unitFields('electricityPhase', 'electricitySupply')),
  parkingConditionalMapper: showWhen(isBusinessSpace, unitFields('parkingSpaces', 'parkingFees')),
  liftConditionalMapper: showWhen(isBusinessSpace, unitFields('liftCargo', 'liftPassenger', 'liftCapacity')),

  priceConditionalMapper: priceCondition(false),
  monthlyRentConditionalMapper: priceCondition(true),
  maintenanceFeeConditionalMapper: showLikeOtherEditors(FieldName.PriceMaintenanceFee, unitFields('maintenanceFee')),
  // Shows the unit number in the price step if it is still missing, because the estimated price depends on it.
  priceUnitNumberConditionalMapper(store) {
    const { isForRent, isRoom, type } = factsOf(store)
    const [floor, number] = (store.listing.data.location.unit ?? '').split('-')
    return !isForRent && !isRoom && (type === 'APT' || type === 'CONDO') && !(floor && number)
  }
}

export const checkConditionalRendering = (store: Lcv3Store, name: ConditionName | undefined, apply = true): boolean =>
  !name || ConditionalRendingFunctions[name](store, apply)
