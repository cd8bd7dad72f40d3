import { createPerWorld } from '../createPerWorld'
import type { Country, Project } from './types'

/** A home or commercial unit in the public registers. */
export interface Home {
  id: number
  country: Country
  projectId: number
  /** House number of the building, or of the house itself. */
  block: string
  postalCode: string
  /** Houses have neither a `floor` nor a `stack`. */
  floor?: number
  /** Floor range in the register: "10 TO 12" for public housing, "06 to 10" for others. */
  storeyRange?: string
  /** Unit number that all homes directly above each other share, such as "07". */
  stack?: string
  /** Such as "4 ROOM". Only set for public housing. */
  flatType?: string
  tenure: Project['tenure']
  bedrooms: number
  bathrooms: number
  /** Square feet, or square metres in Thailand. Missing if the public register doesn't contain the area. */
  area?: number
}

const twoDigits = (value: number) => String(value).padStart(2, '0')

function storeyRange(floor: number, isPublic: boolean): string {
  const storeys = isPublic ? 3 : 5
  const first = floor - ((floor - 1) % storeys)
  return [first, first + storeys - 1].map(twoDigits).join(isPublic ? ' TO ' : ' to ')
}

function homesIn(project: Project): Home[] {
  const { id, country, group, floors, totalUnits, tenure, unitTypes } = project
  const isPublic = group === 'H'
  const buildings = [project, ...(project.otherAddresses ?? [])]
  const onOneFloor = Math.ceil(totalUnits / floors)
  return Array.from({ length: totalUnits }, (_, index) => {
    const place = index % onOneFloor
    const floor = Math.floor(index / onOneFloor) + 1
    const building = buildings[place % buildings.length]!
    const { name, bedrooms, bathrooms, area } = unitTypes[(group === 'L' ? index : place) % unitTypes.length]!
    return {
      id: id * 10_000 + index,
      country,
      projectId: id,
      postalCode: building.postalCode,
      ...(group === 'L'
        ? { block: String(Number.parseInt(building.streetNumber, 10) + index * 2) }
        : {
            block: building.streetNumber,
            floor,
            storeyRange: storeyRange(floor, isPublic),
            stack: twoDigits(Math.floor(place / buildings.length) + 1)
          }),
      ...(isPublic && { flatType: name.toUpperCase() }),
      tenure,
      bedrooms,
      bathrooms,
      ...(!(index === 0 && project.name.en === 'Bishan Heights') && { area })
    }
  })
}

/** All homes in verified projects, by project ID. */
export const homes = createPerWorld(
  world =>
    new Map(world.projects.where(({ isUnverified }) => !isUnverified).map(project => [project.id, homesIn(project)]))
)
