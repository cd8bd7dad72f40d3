import { FieldName } from '@core/database/FieldName'
import type { ListingPayload } from '@service/wrapper-listings/Listing'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { ProjectType } from '../ProjectType'
import { constructProjectLocationLevels } from './constructProjectLocationLevels'
import { getFieldValueByMode } from './fieldValues'
import type { PayloadSource } from './PayloadSource'
import { RepositoryHelpers } from './RepositoryHelpers'

type Project = NonNullable<ListingPayload['project']>
type VerifiedProject = Project['metaByType']['verified']
type UnverifiedProject = Project['metaByType']['unverified']

/** Without its id, the service cannot know the project. */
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
  const { draft, visibility, mode, isUpdate, profile } = source
  const { isPropertyNameVisible, isPropertyAlternateNameVisible } = visibility
  const shownNames = {
    propertyName: isPropertyNameVisible ? draft.propertyName : null,
    alternatePropertyName: isPropertyAlternateNameVisible ? draft.alternatePropertyName : null
  }
  const facilities = RepositoryHelpers.stringToArray(draft.propertyFacilities)
  return {
    name: isUpdate ? updatedName(source) : draft.propertyName || draft.locationText,
    names: RepositoryHelpers.buildUnverifiedProjectNames(isUpdate ? { ...draft, ...shownNames } : draft, profile),
    tenureCode: getFieldValueByMode(visibility.isTenureVisible, draft.tenure, mode),
    completionYear: count(source, visibility.isCompletionYearVisible, draft.completionYear),
    floors: count(
      source,
      visibility.isNumberOfFloorVisible,
      draft.projectFloors || draft.projectDerivedInfoTotalFloors
    ),
    facilities: getFieldValueByMode(visibility.isPropertyFacilitiesVisible, facilities, mode) ?? emptied(source),
    locationLevels: constructProjectLocationLevels(source),
    locationPoint: constructLocationPoint(source),
    property: constructProjectProperty(source)
  }
}

function updatedName(source: PayloadSource) {
  const isEditable = source.isEditable(FieldName.LocationText, ListingEditPermissionsKey.LocationText)
  return isEditable ? source.draft.locationText?.trim() : undefined
}

/** A year or a number of floors, where 0 stands for none given. */
function count({ mode }: PayloadSource, isVisible: boolean | undefined, value: number | string | null) {
  const said = getFieldValueByMode(isVisible, value, mode)
  return said === null || said === undefined ? said : Number.parseInt(String(said), 10) || undefined
}

const emptied = ({ isUpdate, visibility }: PayloadSource) =>
  isUpdate && visibility.isPropertyFacilitiesVisible ? [] : undefined

function constructLocationPoint({ draft, isUpdate }: PayloadSource) {
  const { latitude, longitude, listingEditPermissions } = draft
  const isLocked = isUpdate && listingEditPermissions?.[ListingEditPermissionsKey.GoogleMapsPlusCode] === false
  return latitude && longitude && !isLocked ? { lat: Number(latitude), lon: Number(longitude) } : undefined
}
