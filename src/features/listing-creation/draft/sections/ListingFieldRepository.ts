import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'

type Field = keyof ListingCreationEntity

/** The fields that each setter writes, in the order of its arguments. */
const fieldsOf = {
  updatePropertyType: ['propertyType', 'projectPropertyTypeText'],
  updatePropertySubType: ['propertySubType', 'projectPropertySubTypeText'],
  updatePropertyUnitType: ['propertyUnitType'],
  updateCompletionYear: ['completionYear'],
  updateDeveloperName: ['developerName'],
  updateReferenceNumber: ['referenceNumber'],
  updateReferenceNote: ['referenceNote'],
  updateCobroke: ['cobroke'],
  updateAuction: ['datesAuction', 'listingTypeSubTypeCode'],
  updateAvailable: ['datesAvailable'],
  updateAvailableNow: ['unitDetailsIsAvailableNow'],
  updateLeaseCode: ['leaseCode', 'leaseText'],

  updateListerName: ['listerName'],
  updateListerMobile: ['listerMobile'],
  updateListerPhone: ['listerPhone'],
  updateListerEmail: ['listerEmail'],
  updateListerLineId: ['listerLineId'],

  updateRegion: ['region'],
  updateState: ['state'],
  updateCity: ['city'],
  updateDistrict: ['district'],
  updateArea: ['area'],
  updateTownship: ['township'],
  updateTownshipText: ['townshipText'],
  updateListingInTownship: ['listingInTownship'],
  updateLocationText: ['locationText'],
  updateHdbEstate: ['hdbEstate'],
  updateStreet: ['street'],
  updatePostalCode: ['postalCode'],
  updateGoogleMapsPlusCode: ['googleMapsPlusCode'],
  updateMaskedLocation: ['maskedLocation'],
  updateAddressBlock: ['locationAddressBlock'],
  updateAddressFloor: ['locationAddressFloor'],
  updateAddressUnit: ['locationAddressUnit'],
  updateMaskUnitNumber: ['locationMaskUnitNumber'],

  updateProjectType: ['projectType'],
  updateProjectId: ['projectId'],
  updateProjectLocationId: ['projectLocationId'],
  updateProjectName: ['projectName'],
  updateProjectIsVerified: ['projectIsVerified'],
  updateNumberOfFloor: ['projectFloors'],
  updatePropertyName: ['propertyName'],
  updateAlternatePropertyName: ['alternatePropertyName'],
  updatePropertyFacilities: ['propertyFacilities'],
  updateTenure: ['tenure'],
  updateTitleType: ['titleType'],
  updateLandTitleType: ['landTitleType'],
  updateLeaseYearRemaining: ['leaseYearRemaining'],
  updateBumiLot: ['bumiLot'],
  updateDirection: ['direction'],

  updateBedroom: ['unitDetailsBedrooms'],
  updateBathroom: ['unitDetailsBathrooms'],
  updateExtraroom: ['unitDetailsExtrarooms'],
  updateHdbType: ['unitDetailsHdbTypeCode'],
  updateRoomType: ['unitDetailsRoomType'],
  updateRoomSize: ['unitDetailsRoomSizeValue'],
  updateFloorSize: ['unitDetailsFloorSizeValue', 'unitDetailsFloorSizeUom'],
  updateFloorWidth: ['unitDetailsFloorWidthValue'],
  updateFloorLength: ['unitDetailsFloorLengthValue'],
  /** The last field is the unit in which Thai agents see the land size, which is stored in square metres. */
  updateLandSize: ['unitDetailsLandSizeValue', 'unitDetailsLandSizeUom', 'unitDetailsLandSizeShownUom'],
  updateLandSizeUnit: ['unitDetailsLandSizeUom'],
  updateLandWidth: ['unitDetailsLandWidthValue'],
  updateLandLength: ['unitDetailsLandLengthValue'],
  updateFloorLevel: ['unitDetailsFloorLevel'],
  updateFurnishing: ['unitDetailsFurnishing'],
  updateFurnishingDetails: ['unitDetailsFurnishingDetails'],
  updateVisibleFurnishingOptions: ['visibleFurnishingOptions'],
  updateFeatures: ['unitDetailsFeatures'],
  updateVisibleFeatureOptions: ['visibleFeatureOptions'],
  updateCondition: ['unitDetailsCondition'],
  updateMaxTenants: ['unitDetailsMaxTenants'],
  updateTenantGender: ['unitDetailsTenantGender'],
  updateOwnerStays: ['unitDetailsOwnerStays'],
  updateCookingType: ['unitDetailsCookingType'],
  updatePetFriendly: ['unitDetailsPetFriendly'],
  updateWifiIncluded: ['unitDetailsWifiIncluded'],
  updateUtilitiesIncluded: ['unitDetailsUtilitiesIncluded'],
  updateVisitorsAllowed: ['unitDetailsVisitorsAllowed'],
  updateTenantEligibility: ['unitDetailsTenantEligibility'],
  updateSellerResidency: ['unitDetailsSellerResidency'],
  updateSellerEthnic: ['unitDetailsSellerEthnic'],
  updateQuotaSpr: ['unitDetailsQuotaSpr'],
  updateQuotaEthnic: ['unitDetailsQuotaEthnic'],
  updateRamp: ['unitDetailsRamp'],
  updateIsHighCeiling: ['unitDetailsIsHighCeiling'],
  updateCeilingHeight: ['unitDetailsCeilingHeight'],
  updateFloorLoadingCategory: ['unitDetailsFloorLoadingCategory'],
  updateFloorLoadingCapacity: ['unitDetailsFloorLoadingCapacity'],
  updatePropertyUse: ['unitDetailsPropertyUse'],
  updateElectricityPhase: ['unitDetailsElectricityPhase'],
  updateElectricitySupply: ['unitDetailsElectricitySupply'],
  updateLiftCargo: ['unitDetailsLiftCargo'],
  updateLiftTotalPassenger: ['unitDetailsLiftTotalPassenger'],
  updateLiftCapacity: ['unitDetailsLiftCapacity'],
  updateParkingSpots: ['unitDetailsParkingSpots'],
  updateParkingFee: ['parkingFee'],
  updateCentralAirconHours: ['unitDetailsCentralAirconHours', 'unitDetailsCentralAircon'],

  updatePriceType: ['priceType'],
  updatePriceMaintenanceFee: ['priceMaintenanceFee'],
  updatePrimaryHeadlineText: ['primaryHeadlineText', 'primaryHeadlineLocale', 'primaryHeadlineBrand'],
  updatePrimaryDescriptionText: ['primaryDescriptionText', 'primaryDescriptionLocale', 'primaryDescriptionBrand'],
  updateSecondaryHeadlineText: ['secondaryHeadlineText', 'secondaryHeadlineLocale', 'secondaryHeadlineBrand'],
  updateSecondaryDescriptionText: [
    'secondaryDescriptionText',
    'secondaryDescriptionLocale',
    'secondaryDescriptionBrand'
  ]
} as const satisfies Record<string, readonly Field[]>

type Writer<F extends readonly Field[]> = (
  draftId: string,
  ...values: { [I in keyof F]?: ListingCreationEntity[F[I]] }
) => Promise<ListingCreationEntity>

/** All these methods clear a field if its value is omitted. */
export type ListingFieldRepository = { [W in keyof typeof fieldsOf]: Writer<(typeof fieldsOf)[W]> } & Pick<
  FieldWriters,
  'updateField'
>

class FieldWriters {
  constructor(readonly drafts: ListingDao) {}

  updateField<F extends Field>(draftId: string, field: F, value?: ListingCreationEntity[F]) {
    return this.drafts.upsertListing(draftId, draft => {
      draft[field] = value
    })
  }
}

for (const [name, fields] of Object.entries(fieldsOf)) {
  Object.defineProperty(FieldWriters.prototype, name, {
    value(this: FieldWriters, draftId: string, ...values: unknown[]) {
      return this.drafts.upsertListing(draftId, draft =>
        Object.assign(draft, Object.fromEntries(fields.map((field, index) => [field, values[index]])))
      )
    }
  })
}

export const ListingFieldRepository = FieldWriters as unknown as new (drafts: ListingDao) => ListingFieldRepository
singleton(ListingDao)(ListingFieldRepository)
