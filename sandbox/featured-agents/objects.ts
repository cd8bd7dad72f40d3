import { stations } from '../data/tables/stations'
import type { Country, Place, Project } from '../data/types'
import type { World } from '../data/World'
import { estateCode } from '../listings/references'

/** The project, place, station or speciality for which agents can be featured in a slot. */
export interface SlotObject {
  objectId: string
  name: string
  /** Only set for slots of a project. The slot's image and figures come from this project. */
  project?: Project
  station?: { id: string; colors: { code: string; color: string }[] }
}

/** Slot types for commercial property. Each type has its own slots in every district. */
const businessDistricts = ['R', 'O', 'I']

const specialities: Record<string, string> = { EXPAT: 'Expatriate homes', LUX: 'Luxury homes', LAND: 'Landed homes' }

const ofProject = (project: Project): SlotObject => ({ objectId: String(project.id), name: project.name.en, project })
const ofPlace = ({ id, name }: Place): SlotObject => ({ objectId: id, name: name.en })

export const isNewLaunch = ({ completionYear }: Project): boolean => completionYear >= 2021

/** Returns the codes of a market's slot types. New condos and new commercial buildings have separate types. */
export function slotTypes(country: Country): string[] {
  const common = ['CONDO', 'NEW_LAUNCH_CONDO', 'NEW_LAUNCH_COMM', 'COMM', 'TRANSIT', 'OTHER']
  const own: Partial<Record<Country, string[]>> = {
    sg: ['HDB', 'CDFA', ...businessDistricts],
    my: ['RESIDENTIAL_DISTRICT', 'RESIDENTIAL_AREA', 'COMMERCIAL_DISTRICT', 'COMMERCIAL_AREA']
  }
  return own[country] ? [...common, ...own[country]] : []
}

export function objectsOf(world: World, country: Country, type: string): SlotObject[] {
  const projects = (isCommercial: boolean, isNew: boolean) =>
    world.projects
      .where(
        project =>
          project.country === country &&
          !project.isUnverified &&
          (project.group === 'C') === isCommercial &&
          (isCommercial || project.group === 'N') &&
          isNewLaunch(project) === isNew
      )
      .map(ofProject)
  const places = (level: Place['level']) => world.places.where(each => each.country === country && each.level === level)

  if (type === 'CONDO') return projects(false, false)
  if (type === 'COMM') return projects(true, false)
  if (type === 'NEW_LAUNCH_CONDO') return projects(false, true)
  if (type === 'NEW_LAUNCH_COMM') return projects(true, true)
  if (type === 'HDB') {
    return places('estate').map(place => ({ objectId: estateCode(world, place), name: place.name.en }))
  }
  if (type === 'CDFA' || businessDistricts.includes(type)) return places('district').map(ofPlace)
  if (type.endsWith('_DISTRICT')) return places('city').map(ofPlace)
  if (type.endsWith('_AREA')) return places('township').map(ofPlace)
  if (type === 'OTHER') return Object.entries(specialities).map(([objectId, name]) => ({ objectId, name }))
  return (stations[country] ?? []).map(([codes, name, , , colors]) => ({
    objectId: codes,
    name,
    station: {
      id: codes.split('/')[0]!,
      colors: Object.entries(colors).map(([code, color]) => ({ code, color }))
    }
  }))
}
