import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { ProjectAddress, ProjectDetails } from '@service/project-details/ProjectDetails'
import type { ListingRepository } from '../../draft/ListingRepository'
import { createSetUseCase, storedAsGiven } from '../createSetUseCase'

type Code = string | null

type Place = 'state' | 'city' | 'district' | 'postalCode'

/** Takes a point away that belongs to the old place. Nothing else gives one to an address that is typed in. */
async function leavePoint(listings: ListingRepository, before: ListingCreationEntity, place: Place, value?: Code) {
  const isKnown = before.projectIsVerified && before.projectId
  if (!isKnown && (before[place] ?? '') !== (value ?? '')) await listings.clearPoint(before.id)
}

/** What lies in a state does not lie in another one. */
export const SetStateUseCase = createSetUseCase(async (listings, { id, state }: { id: string; state?: Code }) => {
  const before = await listings.get(id)
  await listings.updateState(id, state)
  if (before.state === state) return
  await leavePoint(listings, before, 'state', state)
  if (before.state) await listings.updateDistrict(id)
  await listings.updateCity(id)
  await listings.updateTownship(id)
  await listings.updateTownshipText(id)
})

export const SetCityUseCase = createSetUseCase(async (listings, { id, city }: { id: string; city?: Code }) => {
  const before = await listings.get(id)
  await listings.updateCity(id, city)
  if (before.city === city) return
  await leavePoint(listings, before, 'city', city)
  await listings.updateTownship(id)
  await listings.updateTownshipText(id)
})

export const SetDistrictUseCase = createSetUseCase(
  async (listings, { id, district }: { id: string; district?: Code }) => {
    await leavePoint(listings, await listings.get(id), 'district', district)
    await listings.updateDistrict(id, district)
  }
)

export const SetTownshipUseCase = storedAsGiven('township', 'updateTownship')
export const SetTownshipTextUseCase = storedAsGiven('townshipText', 'updateTownshipText')
export const SetListingInTownshipUseCase = storedAsGiven('value', 'updateListingInTownship')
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
  if ((await listings.get(id)).propertySubType === type) return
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

/** With the address of the draft's project that the code belongs to, if it has one. */
export const SetPostalCodeUseCase = createSetUseCase(
  async (listings, { id, postalCode, address }: { id: string; postalCode?: Code; address?: ProjectAddress }) => {
    if (address) return listings.updateProjectAddress(id, address)
    await leavePoint(listings, await listings.get(id), 'postalCode', postalCode)
    return listings.updatePostalCode(id, postalCode)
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
