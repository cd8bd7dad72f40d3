import type { ProjectAddress, ProjectDetails } from '@service/project-details/ProjectDetails'
import { createSetUseCase, storedAsGiven } from '../createSetUseCase'

type Code = string | null

export const SetStateUseCase = createSetUseCase((listings, { id, state }: { id: string; state?: Code }) =>
  listings.choosePlace(id, 'state', state)
)

export const SetCityUseCase = createSetUseCase((listings, { id, city }: { id: string; city?: Code }) =>
  listings.choosePlace(id, 'city', city)
)

export const SetDistrictUseCase = createSetUseCase((listings, { id, district }: { id: string; district?: Code }) =>
  listings.choosePlace(id, 'district', district)
)

export const SetTownshipUseCase = storedAsGiven('township', 'updateTownship')
export const SetTownshipTextUseCase = storedAsGiven('townshipText', 'updateTownshipText')
export const SetListingInTownshipUseCase = storedAsGiven('value', 'chooseNoTownship')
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

export const SetPropertyTypeUseCase = createSetUseCase((listings, { id, type, text }: CodeAndText) =>
  listings.choosePropertyType(id, type, text)
)

export const SetPropertySubTypeUseCase = createSetUseCase((listings, { id, type, text }: CodeAndText) =>
  listings.choosePropertySubType(id, type, text)
)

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

/** `address` is the address of the draft's project with this postal code, if there is one. */
export const SetPostalCodeUseCase = createSetUseCase(
  async (listings, { id, postalCode, address }: { id: string; postalCode?: Code; address?: ProjectAddress }) => {
    if (address) return listings.updateProjectAddress(id, address)
    return listings.choosePlace(id, 'postalCode', postalCode)
  }
)

export const SetProjectDataUseCase = createSetUseCase(
  (listings, { id, data, primaryAddress }: { id: string; data: ProjectDetails; primaryAddress?: ProjectAddress }) =>
    listings.updateProjectData(id, data, primaryAddress)
)

/** For a building that the agent has chosen before. */
export const ReturnToBuildingUseCase = createSetUseCase((listings, { id }: { id: string }) =>
  listings.returnToBuilding(id)
)

/** Leaving a known project also clears the unit number and the floors, which belong to its building. */
export const ClearLocationFieldsUseCase = createSetUseCase(
  async (listings, { id, isBuildingFound }: { id: string; isBuildingFound?: boolean }) => {
    const { projectId } = await listings.get(id)
    await listings.clearLocationFields(id, isBuildingFound)
    if (!projectId) return
    await listings.updateAddressBlock(id)
    await listings.updateAddressFloor(id)
    await listings.updateAddressUnit(id)
    await listings.updateNumberOfFloor(id)
  }
)
