import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { ProjectAddress, ProjectDetails } from '@service/project-details/ProjectDetails'
import { LAND_TITLE_TYPE_MAPPING, titleCodeMap } from './locationConstants'

/** Returns the project data that is copied into a draft: location, name and facts about the building. */
export function projectData(project: ProjectDetails, address: ProjectAddress | null | undefined) {
  const { level1, level2, level3 } = address?.administrative_levels ?? {}
  return {
    state: level1?.code,
    stateText: level1?.name,
    city: level2?.code,
    township: level3?.code,
    townshipText: undefined,
    listingInTownship: false,
    street: address?.street_name,
    streetNumber: address?.street_no,
    streetName: address?.street_name,
    country: address?.country,
    latitude: address?.latitude,
    longitude: address?.longitude,

    tenure: project.tenure_code,
    projectDerivedInfoTotalFloors: project.derived_info?.total_floors,
    developerName: project.developer?.name || project.developer_name,
    propertyFacilities: project.facilities?.map(({ code }) => code).join(',') || undefined,
    completionYear: project.completion_year ? String(project.completion_year) : undefined,
    projectName: project.name,
    propertyName: project.name,
    projectLegacyId: project.property_id
  }
}

/** Returns the parts of a project's location that saved listings don't contain. */
export const projectLocation = (project: ProjectDetails, address: ProjectAddress | null | undefined) => ({
  locationText: project.name,
  region: address?.administrative_levels?.level1?.code,
  district: project.district_code ?? address?.administrative_levels?.level2?.code,
  postalCode: address?.postal_code ? String(address.postal_code) : undefined,
  hdbEstate: address?.estate_code
})

/** Returns the property's legal titles. The agent's answers take precedence over the project's data. */
export function projectTitles(
  { title_code, land_title_type, bumi_discount }: ProjectDetails,
  { titleType, landTitleType, bumiLot }: Partial<Pick<ListingCreationEntity, 'titleType' | 'landTitleType' | 'bumiLot'>>
) {
  return {
    titleType: titleType || titleCodeMap[title_code?.code ?? 0],
    landTitleType: landTitleType || LAND_TITLE_TYPE_MAPPING[land_title_type?.code ?? 0],
    bumiLot: bumiLot && bumiLot !== 'null' ? bumiLot : bumi_discount == null ? 'null' : String(Boolean(bumi_discount))
  }
}

/** Converts one of a project's addresses to the draft's fields. */
export const projectAddress = ({ id, postal_code, street_name, street_no, ...address }: ProjectAddress) => ({
  projectLocationId: id,
  postalCode: postal_code ? String(postal_code) : undefined,
  street: street_name,
  streetName: street_name,
  streetNumber: street_no,
  latitude: address.latitude,
  longitude: address.longitude,
  hdbEstate: address.estate_code
})

export const primaryAddressOf = ({ addresses }: ProjectDetails): ProjectAddress | undefined =>
  addresses?.find(({ primary_address }) => primary_address) ?? addresses?.[0]

/** Returns the address of the listing's own block, or else the project's primary one. */
export const addressIn = (project: ProjectDetails, locationId?: number | string | null): ProjectAddress | undefined =>
  project.addresses?.find(({ id }) => id != null && String(id) === String(locationId)) ?? primaryAddressOf(project)
