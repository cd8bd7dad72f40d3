import type { ProjectAddress, ProjectDetails } from '@service/project-details/ProjectDetails'
import { createSetUseCase, storedAsGiven } from '../createSetUseCase'

type Code = string | null

/** What lies in a state does not lie in another one. */
export const SetStateUseCase = createSetUseCase(async (listings, { id, state }: { id: string; state?: Code }) => {
  const before = await listings.get(id)
  await listings.updateState(id, state)
  if (before.state === state) return
  if (before.state) await listings.updateDistrict(id)
  await listings.updateCity(id)
  await listings.updateTownship(id)
  await listings.updateTownshipText(id)
})

export const SetCityUseCase = createSetUseCase(async (listings, { id, city }: { id: string; city?: Code }) => {
  const before = await listings.get(id)
  await listings.updateCity(id, city)
  if (before.city === city) return
  await listings.updateTownship(id)
  await listings.updateTownshipText(id)
})

export const SetTownshipUseCase = storedAsGiven('township', 'updateTownship')
export const SetTownshipTextUseCase = storedAsGiven('townshipText', 'updateTownshipText')
export const SetListingInTownshipUseCase = storedAsGiven('value', 'updateListingInTownship')
export const SetDistrictUseCase = storedAsGiven('district', 'updateDistrict')
export const SetAreaUseCase = storedAsGiven('area', 'updateArea')
export const SetRegionUseCase = storedAsGiven('region', 'updateRegion')
export const SetHdbEstateUseCase = storedAsGiven('hdbEstate', 'updateHdbEstate')
export const SetStreetUseCase = storedAsGiven('street', 'updateStreet')
export const SetGoogleMapsPlusCodeUseCase = storedAsGiven('googleMapsPlusCode', 'updateGoogleMapsPlusCode')
export const SetMaskedLocationUseCase = storedAsGiven('value', 'updateMaskedLocation')

interface CodeAndText {
  id: string
  type?: Code
  text?: Code
}

/** Sub-types belong to one type. */
export const SetPropertyTypeUseCase = createSetUseCase(async (listings, { id, type, text }: CodeAndText) => {
  const before = await listings.get(id)
  await listings.updatePropertyType(id, type, text)
  if (before.propertyType === type) return
  await listings.updatePropertySubType(id)
  await listings.updatePropertyUse(id)
})

export const SetPropertySubTypeUseCase = createSetUseCase(async (listings, { id, type, text }: CodeAndText) => {
  await listings.updatePropertySubType(id, type, text)
  await listings.updatePropertyUse(id)
})

export const SetPropertyUnitTypeUseCase = storedAsGiven('type', 'updatePropertyUnitType')
export const SetTenureUseCase = storedAsGiven('tenure', 'updateTenure')
export const SetLeaseYearRemainingUseCase = storedAsGiven('leaseYearRemaining', 'updateLeaseYearRemaining')
export const SetTitleTypeUseCase = storedAsGiven('titleType', 'updateTitleType')
export const SetLandTitleTypeUseCase = storedAsGiven('landTitleType', 'updateLandTitleType')
export const SetBumiLotUseCase = storedAsGiven('bumiLot', 'updateBumiLot')
export const SetCompletionYearUseCase = storedAsGiven('completionYear', 'updateCompletionYear')
export const SetDeveloperNameUseCase = storedAsGiven('developerName', 'updateDeveloperName')
export const SetDirectionUseCase = storedAsGiven('direction', 'updateDirection')
export const SetPropertyFacilitiesUseCase = storedAsGiven('propertyFacilities', 'updatePropertyFacilities')
export const SetLocationTextUseCase = storedAsGiven('locationText', 'updateLocationText')
export const SetPropertyNameUseCase = storedAsGiven('propertyName', 'updatePropertyName')
export const SetAlternatePropertyNameUseCase = storedAsGiven('propertyName', 'updateAlternatePropertyName')

export const SetProjectIdUseCase = storedAsGiven('projectId', 'updateProjectId')
export const SetProjectIsVerifiedUseCase = storedAsGiven('isVerified', 'updateProjectIsVerified')
export const SetProjectNameUseCase = storedAsGiven('name', 'updateProjectName')
export const SetProjectTypeUseCase = storedAsGiven('projectType', 'updateProjectType')

/** The id is that of a project's address; without one, the draft keeps its own. */
export const SetPostalCodeUseCase = createSetUseCase(
  async (listings, { id, postalCode, locationId }: { id: string; postalCode?: Code; locationId?: number }) => {
    await listings.updatePostalCode(id, postalCode)
    if (locationId) await listings.updateProjectLocationId(id, locationId)
  }
)

export const SetProjectDataUseCase = createSetUseCase(
  (listings, { id, data, primaryAddress }: { id: string; data: ProjectDetails; primaryAddress?: ProjectAddress }) =>
    listings.updateProjectData(id, data, primaryAddress)
)

/** The number of the unit and the floors that an agent has told belong to the building that is left. */
export const ClearLocationFieldsUseCase = createSetUseCase(async (listings, { id }: { id: string }) => {
  const { projectId } = await listings.get(id)
  await listings.clearLocationFields(id)
  if (!projectId) return
  await listings.updateAddressBlock(id)
  await listings.updateAddressFloor(id)
  await listings.updateAddressUnit(id)
  await listings.updateNumberOfFloor(id)
})
