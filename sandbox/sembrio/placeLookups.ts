/*
 * Lets a client pick a place one level at a time, and turns an address into coordinates. For
 * placesV2, placesOfLevel chooses the candidates, findPlaces narrows them by ID, parent and
 * keyword, toPlace converts them to the response format, and pageOf cuts out the page. Geocoding
 * goes through locate instead and needs no level.
 */
import type { Place, Project } from '../data/types'
import type { World } from '../data/World'
import { english } from './common'
import { pageOf } from './pageOf'
import { placeLevels, toPlace } from './places'
import { propertyCategoryOf, propertyTypeOf } from './projects'
import type { SchemaPart } from './SchemaPart'

interface Lookup {
  q?: string | null
  keyword?: string | null
  /** ID of a place, or several IDs separated by commas. */
  nanoIds?: string | null
  parentNanoId?: string | null
  page?: string | null
  limit?: number | null
  propertyTypeCode?: number | null
  propertyCategoryCode?: number | null
  includeOtherOption?: boolean | null
}

/**
 * Undoes the prefix that `level` in projects.ts adds: "n-12" becomes "12". An ID without the
 * prefix stays as it is, so plain IDs work too.
 */
const fromNanoId = (nanoId: string) => nanoId.trim().replace(/^n-/, '')

/**
 * Level 5 means buildings, which are kept as projects and not as places. The property type and
 * category filters apply to these only. For other levels, a q that placeLevels doesn't know gives
 * undefined, which matches no place that has a level.
 */
function placesOfLevel(world: World, { q, propertyTypeCode, propertyCategoryCode }: Lookup): (Place | Project)[] {
  if (q !== 'level5')
    return world.places.where(({ country, level }) => country === 'my' && level === placeLevels[q ?? ''])
  return world.projects.where(
    project =>
      project.country === 'my' &&
      !project.isUnverified &&
      (!propertyTypeCode || propertyTypeOf(project)?.code === propertyTypeCode) &&
      (!propertyCategoryCode || propertyCategoryOf(project)?.code === propertyCategoryCode)
  )
}

function findPlaces(world: World, lookup: Lookup) {
  const search = lookup.keyword?.trim().toLowerCase() ?? ''
  // Stays undefined when no IDs were sent, which switches the ID filter off below.
  const ids = lookup.nanoIds?.split(',').map(fromNanoId)
  const parent = lookup.parentNanoId && fromNanoId(lookup.parentNanoId)
  return placesOfLevel(world, lookup).filter(place => {
    // A project isn't a place itself, so its ancestors are looked up from the place in which it
    // stands.
    const around = world.placesAbove('placeId' in place ? place.placeId : place.id)
    return (
      (!ids || ids.includes(String(place.id))) &&
      (!parent || around.some(({ id }) => id === parent)) &&
      place.name.en.toLowerCase().includes(search)
    )
  })
}

/** Returns the option for townships that aren't in the list. Agents enter these by hand. */
function otherTownship(world: World, parentNanoId?: string | null) {
  // An unknown parent gives undefined, and spreading that adds no fields. The option then consists
  // of level3 alone.
  const city = world.places.get(fromNanoId(parentNanoId ?? ''))
  return { ...(city && toPlace(world, city)), level3: { nanoId: null, text: english('Other') } }
}

/** Returns the building at an address. If there is no such building, returns the smallest place in the address. */
function locate(world: World, address: string): Place | Project | undefined {
  const text = address.toLowerCase()
  // The check for an empty name matters: every address includes the empty string, so a project
  // without a street would otherwise match every address.
  const isNamed = (name: string) => name !== '' && text.includes(name.toLowerCase())
  const places = world.places.where(({ country, name }) => country === 'my' && isNamed(name.en))
  // The more places lie above a place, the smaller it is. A township under a city and a state
  // therefore comes before that city.
  places.sort((one, other) => world.placesAbove(other.id).length - world.placesAbove(one.id).length)
  const building = world.projects.find(
    ({ country, isUnverified, name, street }) =>
      country === 'my' && !isUnverified && (isNamed(street) || isNamed(name.en))
  )
  return building ?? places[0]
}

/** GraphQL schema for selecting a place level by level, and for geocoding addresses. */
export const placeLookups: SchemaPart = {
  schema: `
    extend type Query {
      placesV2(
        keyword: String
        q: String
        nanoIds: String
        parentNanoId: String
        page: String
        parentLevel: String
        limit: Int
        propertyTypeCode: Int
        propertyCategoryCode: Int
        includeOtherOption: Boolean
      ): PlacePage
      geocode(address: String): Coordinates
    }
    type Coordinates { lat: Float, lng: Float }`,
  Query: {
    placesV2(lookup: Lookup, { var: { world } }) {
      const found = findPlaces(world, lookup).map(place => toPlace(world, place))
      const hasOther = lookup.q === 'level3' && lookup.includeOtherOption
      // "Other" is added before paging, so it counts in the total and comes last. With 40
      // townships and a limit of 20, the total is 41 and "Other" stands alone on page 3.
      const all = hasOther ? [...found, otherTownship(world, lookup.parentNanoId)] : found
      // A default parameter only replaces undefined, so a limit of null or 0 is converted to get
      // pageOf's 20.
      return pageOf(all, lookup.page, lookup.limit || undefined)
    },
    geocode({ address }: { address?: string | null }, { var: { world } }) {
      // An empty address names no place, and both coordinates are then undefined.
      const place = locate(world, address ?? '')
      return { lat: place?.latitude, lng: place?.longitude }
    }
  }
}
