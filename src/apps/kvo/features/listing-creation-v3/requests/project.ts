import type { ProjectDetails } from '@service/project-details/ProjectDetails'
import { RequestError } from '../../../base/network/RequestError'
import { fetchProject } from '../../../stores/projects/fetchProject'
import { selectHasCommercialAccess, selectHasResidentialAccess } from '../rules/accounts'
import { PropertyTypeGroup, typeGroupOf } from '../rules/groups'
import { maskForNewBuilding } from '../rules/locationMask'
import { AppActions, ListingActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ListingData, ProjectMedium } from '../store/ListingData'
import type { Project } from '../store/states'
import { addressIn } from './toFormListing'

/** Token of each store's latest project request. Responses to earlier requests are ignored. */
const latestRequests = new WeakMap<Lcv3Store, object>()

/**
 * Loads a project and copies its data into the listing. `isAutoFetch` is false when the agent has just chosen the
 * project. Resolves to undefined if the agent has chosen another building meanwhile, or if an existing listing's
 * project is gone.
 */
export async function fetchProjectDetailFromPellwyn(
  { propertyId, isAutoFetch = true }: { propertyId: number; isAutoFetch?: boolean },
  store: Lcv3Store
): Promise<Project | undefined> {
  const token = {}
  latestRequests.set(store, token)
  const wasTemporary = store.listing.isTemporaryProperty
  try {
    const details = await fetchProject(propertyId, store.globals.locale)
    const isEnteredByHand = !wasTemporary && store.listing.isTemporaryProperty
    if (latestRequests.get(store) !== token || isEnteredByHand) return undefined
    const { data, fetchedData } = store.listing
    const isLate = isAutoFetch && fetchedData
    // A change to commercial property, or another editor, may have removed the listing from this building meanwhile.
    if (isLate && data.property.id !== propertyId) return undefined
    const project = { ...details, media: { ...details.media, siteplans: floorPlansOf(details) } }
    store.appDispatch({ type: AppActions.UpdateProjectDetails, payload: project })
    // If the project loads after the listing, keep the listing's own data, and only add the missing address ID.
    const payload = isLate ? { location: { id: addressIn(data, store) } } : listingDataOf(details, isAutoFetch, store)
    store.listingDispatch({ type: ListingActions.UpdateListingData, payload, isAutomatic: isAutoFetch })
    return project
  } catch (error) {
    // A listing may exist longer than its project, so a missing project isn't an error.
    if (isAutoFetch && error instanceof RequestError && error.response?.status === 404) return undefined
    throw error instanceof Error ? error.message : String(error)
  }
}

function listingDataOf(project: ProjectDetails, isAutoFetch: boolean, store: Lcv3Store) {
  const { addresses = [], tenure, timeline, location } = project
  const buildings = project.buildings ?? []
  const [building] = buildings
  const address = building && addresses.find(({ building_ids }) => building_ids?.includes(building.id))
  const { level1, level2, level3 } = address?.administrative_levels ?? {}
  const { typeCode, typeGroup } = propertyTypeOf(project, store)
  const { location: before } = store.listing.data
  return {
    location: {
      id: address ? Number.parseInt(address.external_id, 10) || null : null,
      postalCode: address ? String(address.postal_code) : '',
      regionCode: level1?.code ?? null,
      districtCode: level2?.code ?? null,
      areaCode: level3?.code ?? null,
      hdbEstateCode: address?.estate_code ?? null,
      latitude: location?.lat ?? null,
      longitude: location?.lon ?? null,
      maskLocation: isAutoFetch ? before.maskLocation : maskForNewBuilding(store, typeGroup)
    },
    property: {
      id: project.property_id ?? null,
      name: project.name ?? null,
      typeCode,
      typeGroup,
      totalUnits: buildings.reduce((sum, { total_units }) => sum + (total_units ?? 0), 0),
      floors: buildings.length > 0 ? Math.max(...buildings.map(({ total_floors }) => total_floors ?? 0)) : null,
      tenureCode: tenure?.code ?? null,
      topYear: timeline?.completion_date?.year ?? null
    }
  }
}

/** Returns the project's property type. The codes are null if the agent's account can't list this kind of property. */
function propertyTypeOf(
  { unit_types }: ProjectDetails,
  store: Lcv3Store
): Pick<ListingData['property'], 'typeCode' | 'typeGroup'> {
  const type = unit_types?.[0]?.property_type
  const group = type?.property_group?.name?.trim().toUpperCase()
  const hasNoAccess =
    (group === PropertyTypeGroup.Residential && !selectHasResidentialAccess(store)) ||
    (group === PropertyTypeGroup.Commercial && !selectHasCommercialAccess(store))
  if (hasNoAccess) return { typeCode: null, typeGroup: null }
  const typeCode = type?.property_type?.code ?? null
  return { typeCode, typeGroup: typeGroupOf(store, typeCode) ?? type?.property_sub_group?.code ?? null }
}

const floorPlansOf = ({ unit_types }: ProjectDetails): ProjectMedium[] =>
  (unit_types ?? []).flatMap(({ name, media }) =>
    (media?.floorplans ?? [])
      .filter(({ url }) => url)
      .map(plan => ({ ...plan, caption: name, V550: plan.url.replace('R550X550', 'R800X800') }))
  )
