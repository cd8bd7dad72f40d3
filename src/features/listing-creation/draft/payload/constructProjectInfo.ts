import { FieldName } from '@core/database/FieldName'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { ProjectType } from '../ProjectType'
import { constructProjectLocationLevels } from './constructProjectLocationLevels'
import type { PayloadSource } from './PayloadSource'
import { RepositoryHelpers } from './RepositoryHelpers'

type Project = NonNullable<ListingPayload['project']>
type VerifiedProject = Project['metaByType']['verified']
type UnverifiedProject = Project['metaByType']['unverified']

/** Returns the listing's building. Without a project ID, the building counts as entered by hand. */
export function constructProjectInfo(source: PayloadSource): Project | undefined {
  const { projectIsVerified, projectId } = source.draft
  if (!projectIsVerified || !projectId) {
    return { type: ProjectType.Unverified, metaByType: { unverified: constructUnverifiedProject(source) } }
  }
  const verified = RepositoryHelpers.removeEmpty(constructVerifiedProject(source))
  return verified && { type: ProjectType.Verified, metaByType: { verified } }
}

function constructProjectProperty(source: PayloadSource) {
  const { propertySubType, propertyUnitType } = source.draft
  const { PropertySubType, PropertyUnitType } = ListingEditPermissionsKey
  return {
    subType: source.valueOf(FieldName.PropertySubType, propertySubType, PropertySubType),
    unitType: source.valueOf(FieldName.PropertyUnitType, propertyUnitType, PropertyUnitType)
  }
}

function constructVerifiedProject(source: PayloadSource): VerifiedProject {
  const { draft, visibility, isUpdate } = source
  const property = constructProjectProperty(source)
  const { projectId: id, projectLocationId: locationId } = draft
  if (!isUpdate) return { id, locationId, property }
  if (!source.isEditable(FieldName.LocationText, ListingEditPermissionsKey.LocationText)) return { property }
  const isLocationSent = visibility.isProjectLocationIdVisible && locationId
  return { id, locationId: isLocationSent ? Number(locationId) : undefined, property }
}

function constructUnverifiedProject(source: PayloadSource): UnverifiedProject {
  const { draft, visibility, isUpdate, profile } = source
  const { isPropertyNameVisible, isPropertyAlternateNameVisible } = visibility
  const shownNames = {
    propertyName: isPropertyNameVisible ? draft.propertyName : null,
    alternatePropertyName: isPropertyAlternateNameVisible ? draft.alternatePropertyName : null
  }
  const floors = draft.projectFloors || draft.projectDerivedInfoTotalFloors
  return {
    name: isUpdate ? updatedName(source) : draft.propertyName || draft.locationText,
    names: RepositoryHelpers.buildUnverifiedProjectNames(isUpdate ? { ...draft, ...shownNames } : draft, profile),
    developerName: source.valueOf(FieldName.DeveloperName, draft.developerName?.trim()),
    tenureCode: source.valueOf(FieldName.Tenure, draft.tenure),
    completionYear: source.valueOf(FieldName.CompletionYear, countOf(draft.completionYear)),
    floors: source.valueOf(FieldName.ProjectFloors, countOf(floors)),
    facilities: source.codesOf(FieldName.PropertyFacilities, draft.propertyFacilities),
    locationLevels: constructProjectLocationLevels(source),
    locationPoint: constructLocationPoint(source),
    property: constructProjectProperty(source)
  }
}

function updatedName(source: PayloadSource) {
  const isEditable = source.isEditable(FieldName.LocationText, ListingEditPermissionsKey.LocationText)
  return isEditable ? source.draft.locationText?.trim() : undefined
}

/** Parses a year or a number of floors. Returns undefined for 0, which stands for a missing value. */
const countOf = (value: number | string | null) => Number.parseInt(String(value), 10) || undefined

function constructLocationPoint({ draft, isUpdate, earlier }: PayloadSource) {
  const { latitude, longitude, listingEditPermissions } = draft
  if (isUpdate && listingEditPermissions?.[ListingEditPermissionsKey.GoogleMapsPlusCode] === false) return undefined
  if (latitude && longitude) return { lat: Number(latitude), lon: Number(longitude) }
  return earlier.some(each => each.draft.latitude) ? null : undefined
}
