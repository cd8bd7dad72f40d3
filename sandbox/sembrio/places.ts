/*
 * Finds places and buildings by name, and accepts requests for buildings that can't be found.
 * Searches run through findPlaces and then toPlace, which gives places and projects one common
 * shape. placeLookups.ts uses toPlace and placeLevels too, so a change to them affects both sets
 * of queries. Accepted building requests are appended to the world's received messages, and
 * rejected ones leave no trace there.
 */
import type { Place, Project } from '../data/types'
import type { World } from '../data/World'
import { receivedMessages } from '../receivedMessages'
import { english } from './common'
import { pageOf } from './pageOf'
import { facilitiesOf, levelsOf, propertyCategoryOf, propertyTypeOf, streetOf } from './projects'
import { Rejection, type SchemaPart } from './SchemaPart'

interface PlaceSearch {
  keyword: string
  /** Level of the places to search for, such as "level2" for cities. Defaults to all levels. */
  q?: string | null
  page?: string
  level1Id?: string | null
  limit?: number
}

/**
 * The object and its text can each be missing or null, so readers need optional chaining at every
 * step.
 */
interface Named {
  text?: { en_GB?: string | null } | null
}
interface BuildingRequest {
  address?: Named['text']
  issueTypeCode?: number | null
  postCode?: number | null
  remark?: string | null
  level1?: Named | null
  level2?: Named | null
  level3?: Named | null
}

/**
 * Level 5 is missing on purpose of the lookup: buildings come from the projects, and callers test
 * for "level5" themselves.
 */
export const placeLevels: Record<string, Place['level']> = { level1: 'state', level2: 'city', level3: 'township' }

/**
 * Tells the two kinds apart by placeId, which marks a project. For a plain place, the fields that
 * describe a building stay undefined. Its levels start from its own ID, those of a project from
 * the place around it.
 */
export function toPlace(world: World, place: Place | Project) {
  const project = 'placeId' in place ? place : undefined
  return {
    ...levelsOf(world, project?.placeId ?? String(place.id), project),
    latitude: place.latitude,
    longitude: place.longitude,
    address: project && english(streetOf(project)),
    postCode: project?.postalCode,
    propertyType: project && propertyTypeOf(project),
    propertyGroupType: project && propertyTypeOf(project)?.parent,
    propertyCategoryType: project && propertyCategoryOf(project),
    buildingFacilities: project && facilitiesOf(project)
  }
}

/** Returns the matching places and buildings, larger places first. */
function findPlaces(world: World, keyword: string, q?: string | null): (Place | Project)[] {
  const search = keyword.trim().toLowerCase()
  // Without q, all three levels are searched. For "level5" the list holds only undefined, so no
  // place with a level matches and only buildings remain.
  const levels = q ? [placeLevels[q]] : Object.values(placeLevels)
  const places = world.places.where(
    ({ country, level, name }) => country === 'my' && levels.includes(level) && name.en.toLowerCase().includes(search)
  )
  // Buildings are left out when a level other than 5 was asked for.
  return !q || q === 'level5' ? [...places, ...world.searchProjects('my', search)] : places
}

/** GraphQL schema for searching places, and for requesting missing buildings. */
export const places: SchemaPart = {
  schema: `
    extend type Query {
      places(
        keyword: String
        q: String
        page: String
        level1Id: String
        limit: Int
        includeBuildingFacilityCodes: Boolean
        searchAddress: Boolean
      ): PlacePage
      autocomplete(
        keyword: String!
        limit: Int
        resolveLocation: Boolean
        singleRequest: Boolean
        showAllProjects: Boolean
      ): AutocompleteAnswer
    }
    extend type Mutation { requestNewBuilding(input: NewBuildingInput!): BuildingRequest }
    type PlacePage { data: [FoundPlace!]!, pagination: Pagination! }
    type AutocompleteAnswer { data: [FoundPlace!] }
    type FoundPlace {
      propertyGroupType: Reference
      propertyCategoryType: Reference
      latitude: Float
      longitude: Float
      address: LocalizedText
      postCode: String
      propertyType: Reference
      level1: LocationLevel
      level2: LocationLevel
      level3: LocationLevel
      level4: LocationLevel
      level5: LocationLevel
      buildingFacilities: [Reference!]
    }
    type BuildingRequest { data: Boolean }
    input TextInput { en_GB: String, ms_MY: String }
    input LevelInput { id: String, nanoId: String, text: TextInput }
    input NewBuildingInput { data: NewBuilding! }
    input NewBuilding {
      address: TextInput
      issueTypeCode: Int
      postCode: Int
      remark: String
      level1: LevelInput
      level2: LevelInput
      level3: LevelInput
    }`,

  Query: {
    // Cuts the list before converting it, so that only the results returned are converted. Without
    // a limit, slice returns them all.
    autocomplete: ({ keyword, limit }: { keyword: string; limit?: number }, { var: { world } }) => ({
      data: findPlaces(world, keyword)
        .slice(0, limit)
        .map(place => toPlace(world, place))
    }),
    places({ keyword, q, page, level1Id, limit }: PlaceSearch, c) {
      const { world } = c.var
      const found = findPlaces(world, keyword, q)
      // The state is only known after the conversion, so this filter comes after toPlace. It must
      // also come before pageOf, or the total would count places in other states. The value is
      // compared with the plain ID, not with the one that has the "n-" prefix.
      const all = found.map(place => toPlace(world, place)).filter(({ level1 }) => !level1Id || level1?.id === level1Id)
      // Turns a limit of 0 into undefined, so that pageOf's default applies.
      return pageOf(all, page, limit || undefined)
    }
  },
  Mutation: {
    requestNewBuilding({ input }: { input: { data: BuildingRequest } }, { var: { world } }) {
      // Takes postCode out of the request, so that the stored message holds only the padded text:
      // 5000 becomes "05000". A missing code or 0 gives undefined.
      const { postCode, ...request } = input.data
      // If the postal code was sent as a number, restore its leading zero.
      const postalCode = postCode ? String(postCode).padStart(5, '0') : undefined
      const { issueTypeCode, address, level1, level2, level3, remark } = request
      // Only the English texts are read. Blank ones become empty strings and fail the check for
      // completeness.
      const names = [address, level1?.text, level2?.text, level3?.text].map(text => text?.en_GB?.trim())
      // A full report needs an issue type, a postal code of five characters, the address and all
      // three level names. Padding never shortens, so a code of six digits fails here.
      const isReport = issueTypeCode && postalCode?.length === 5 && names.every(Boolean)
      // There are two ways to pass: a full report, or a remark without an issue type. Once an
      // issue type is given, a remark can't make up for missing details.
      if (!isReport && (issueTypeCode || !remark?.trim())) {
        throw new Rejection(400, ['INVALID_LOCATION'], 'The request does not say where the building is')
      }
      receivedMessages(world).push({ path: 'requestNewBuilding', text: { ...request, postalCode } })
      return { data: true }
    }
  }
}
