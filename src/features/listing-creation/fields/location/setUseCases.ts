import type { ProjectAddress, ProjectDetails } from '@service/project-details/ProjectDetails'
import { createPassThroughUseCase, createSetUseCase } from '../createSetUseCase'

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

export const SetTownshipUseCase = createPassThroughUseCase('township', 'updateTownship')
export const SetTownshipTextUseCase = createPassThroughUseCase('townshipText', 'updateTownshipText')
export const SetListingInTownshipUseCase = createPassThroughUseCase('value', 'chooseNoTownship')
export const SetAreaUseCase = createPassThroughUseCase('area', 'updateArea')
export const SetRegionUseCase = createPassThroughUseCase('region', 'updateRegion')
export const SetHdbEstateUseCase = createPassThroughUseCase('hdbEstate', 'updateHdbEstate')
export const SetStreetUseCase = createPassThroughUseCase('street', 'updateStreet')
export const SetGoogleMapsPlusCodeUseCase = createPassThroughUseCase('googleMapsPlusCode', 'updateGoogleMapsPlusCode')
export const SetMaskedLocationUseCase = createPassThroughUseCase('value', 'updateMaskedLocation')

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

export const SetPropertyUnitTypeUseCase = createPassThroughUseCase('type', 'updatePropertyUnitType')
export const SetTenureUseCase = createPassThroughUseCase('tenure', 'updateTenure')
export const SetLeaseYearRemainingUseCase = createPassThroughUseCase('leaseYearRemaining', 'updateLeaseYearRemaining')
export const SetTitleTypeUseCase = createPassThroughUseCase('titleType', 'updateTitleType')
export const SetLandTitleTypeUseCase = createPassThroughUseCase('landTitleType', 'updateLandTitleType')
export const SetBumiLotUseCase = createPassThroughUseCase('bumiLot', 'updateBumiLot')
export const SetCompletionYearUseCase = createPassThroughUseCase('completionYear', 'updateCompletionYear')
export const SetDeveloperNameUseCase = createPassThroughUseCase('developerName', 'updateDeveloperName')
export const SetDirectionUseCase = createPassThroughUseCase('direction', 'updateDirection')
export const SetPropertyFacilitiesUseCase = createPassThroughUseCase('propertyFacilities', 'updatePropertyFacilities')
export const SetLocationTextUseCase = createPassThroughUseCase('locationText', 'updateLocationText')
export const SetPropertyNameUseCase = createPassThroughUseCase('propertyName', 'updatePropertyName')
export const SetAlternatePropertyNameUseCase = createPassThroughUseCase('propertyName', 'updateAlternatePropertyName')

export const SetProjectIdUseCase = createPassThroughUseCase('projectId', 'updateProjectId')
export const SetProjectIsVerifiedUseCase = createPassThroughUseCase('isVerified', 'updateProjectIsVerified')
export const SetProjectNameUseCase = createPassThroughUseCase('name', 'updateProjectName')
export const SetProjectTypeUseCase = createPassThroughUseCase('projectType', 'updateProjectType')

/**
 * Stores a postal code. If the draft's project has an address with this code, pass that as `address` to store it, too.
 */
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

/** Restores the answers about a building that the agent has selected again. */
export const ReturnToBuildingUseCase = createSetUseCase((listings, { id }: { id: string }) =>
  listings.returnToBuilding(id)
)

/** Clears the location. For a project from the search, also clears the unit number and the floors. */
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
