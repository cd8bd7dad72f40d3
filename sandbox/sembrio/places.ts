import type { Place, Project } from '../data/types'
import type { World } from '../data/World'
import { english } from './common'
import { levelsOf, propertyTypeOf } from './listing'
import { pageOf } from './pageOf'
import { type Subject } from './Subject'

interface PlaceSearch {
  keyword: string
  q: string
  page?: string
  level1Id?: string | null
  limit?: number
}

const placeLevels: Record<string, Place['level']> = { level1: 'state', level2: 'city', level3: 'township' }

function toPlace(world: World, place: Place | Project) {
  const project = 'placeId' in place ? place : undefined
  return {
    ...levelsOf(world, project?.placeId ?? String(place.id), project),
    latitude: place.latitude,
    longitude: place.longitude,
    address: project && english([project.streetNumber, project.street].filter(Boolean).join(' ')),
    postCode: project?.postalCode,
    propertyType: project && propertyTypeOf(project),
    buildingFacilities: project?.facilities.map((_, index) => ({ code: index + 1 })).slice(0, 5)
  }
}

/** Where homes lie. */
export const places: Subject = {
  schema: `
    extend type Query {
      places(
        keyword: String
        q: String
        page: String
        level1Id: String
        limit: Int
        includeBuildingFacilityCodes: Boolean
      ): PlacePage
    }
    extend type Mutation { requestNewBuilding(input: NewBuildingInput): BuildingRequest }
    type PlacePage { data: [FoundPlace!]!, pagination: Pagination! }
    type FoundPlace {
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
    input TextInput { en_GB: String }
    input LevelInput { nanoId: String, text: TextInput }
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
    places({ keyword, q, page, level1Id, limit }: PlaceSearch, c) {
      const { world } = c.var
      const wanted = keyword.trim().toLowerCase()
      const found =
        q === 'level5'
          ? world.searchProjects('my', wanted)
          : world.places.where(
              ({ country, level, name }) =>
                country === 'my' && level === placeLevels[q] && name.en.toLowerCase().includes(wanted)
            )
      const all = found.map(place => toPlace(world, place)).filter(({ level1 }) => !level1Id || level1?.id === level1Id)
      return pageOf(all, page, limit || undefined)
    }
  },
  Mutation: { requestNewBuilding: () => ({ data: true }) }
}
