import type { ProjectDetails, ProjectUnitType } from '@service/project-details/ProjectDetails'
import { commonReferences } from '../data/tables/references'
import { thaiStreets } from '../data/tables/thaiStreets'
import type { Country, LocalText, Media, Project, PropertyGroup, UnitType } from '../data/types'
import type { World } from '../data/World'
import { projectMedia } from '../listings/projectMedia'
import { estateCode } from '../listings/references'
import { errorResponse, service } from '../service'

const countries: Record<string, Country> = { singapore: 'sg', malaysia: 'my', thailand: 'th' }

const groupNames: Record<PropertyGroup, string> = { H: 'HDB', N: 'Condominium', L: 'Landed', C: 'Commercial' }

/** Street of the developers' offices. There are no projects on this street. */
const developersStreet = 'Harbour Exchange Road'

export const projectDetails = service()

projectDetails.get('/v1/project', c => {
  const { property_id, country = '', language = 'en' } = c.req.query()
  const project = c.var.world.projects.get(property_id)
  if (!project || project.isUnverified || project.country !== countries[country]) {
    return errorResponse(c, 404, 'PROJECT_NOT_FOUND', 'There is no such project')
  }
  return c.json(recordOf(c.var.world, project, language))
})

export function recordOf(world: World, project: Project, language: string): ProjectDetails {
  const { id, group, typeCode, latitude, longitude, completionYear, totalUnits, floors } = project
  const text = ({ en, th }: LocalText) => (language === 'th' && th) || en
  const above = world.placesAbove(project.placeId)
  const levels = above
    .filter(({ level }) => level !== 'estate')
    .reverse()
    .map(place => ({ code: place.id, name: text(place.name) }))
  const type = { code: typeCode, name: text(project.typeName) }
  const estate = above.find(({ level }) => level === 'estate')
  const { photos, floorPlans } = projectMedia(world, project)
  const isFreehold = project.tenure === 'FREEHOLD'
  return {
    property_id: id,
    name: text(project.name),
    property_type_group: group,
    property_type_code: typeCode,
    district_code: above.find(({ level }) => level === 'district')?.id,
    addresses: [project, ...(project.otherAddresses ?? [])].map(({ streetNumber, postalCode }, index) => ({
      id: id * 10 + 1 + index,
      external_id: String(id * 10 + 1 + index),
      primary_address: index === 0,
      building_ids: [id * 10 + 2],
      street_no: streetNumber,
      street_name: (language === 'th' && thaiStreets[project.street]) || project.street,
      postal_code: Number(postalCode),
      estate_code: estate && estateCode(world, estate),
      country: project.country.toUpperCase(),
      // Place the project's blocks next to each other on the map.
      latitude: latitude + index * 0.0006,
      longitude: longitude + index * 0.0004,
      administrative_levels: { level1: levels[0], level2: levels[1], level3: levels[2] },
      pointOfInterest: []
    })),
    location: { lat: latitude, lon: longitude },
    buildings: [{ id: id * 10 + 2, total_floors: floors, total_units: totalUnits }],
    total_units: totalUnits,
    tenure: { code: isFreehold ? 'F' : 'L', name: isFreehold ? 'Freehold' : '99-year leasehold' },
    tenure_code: isFreehold ? 'F' : 'L',
    ...(project.country === 'my' && {
      title_code: { code: group === 'L' ? 1 : 2 },
      land_title_type: { code: group === 'C' ? 2 : 1 },
      bumi_discount: id % 4 === 0
    }),
    timeline: { completion_date: { year: completionYear, month: (id % 12) + 1 } },
    completion_year: completionYear,
    developer: { name: project.developer, address: { street_name: developersStreet } },
    developer_name: project.developer,
    derived_info: { total_floors: floors, property_type: { property_type: type } },
    facilities: project.facilities.map(code => {
      const [, en = code, th] = commonReferences.amenities!.find(([each]) => each === code) ?? []
      return { code, name: text({ en, th }) }
    }),
    media: {
      photos: photos.map(({ id, caption, url }) => ({ id, caption, V150: url, V350: url, V550: url })),
      siteplans: [{ id: id * 100 + 99, url: world.picture('plan', `site-${id}`) }]
    },
    unit_types: project.unitTypes.map((unit, index) => unitTypeOf(project, unit, floorPlans[index], type))
  }
}

function unitTypeOf(project: Project, unit: UnitType, plan: Media | undefined, type: { code: string; name: string }) {
  const isCommercial = project.group === 'C'
  return {
    name: unit.name,
    bed: unit.bedrooms,
    bath: unit.bathrooms,
    floor_area: unit.area,
    property_type: {
      code: type.code,
      property_group: isCommercial ? { code: 'C', name: 'COMMERCIAL' } : { code: 'R', name: 'RESIDENTIAL' },
      property_type: type,
      property_sub_group: { code: project.group, name: groupNames[project.group] }
    },
    media: { floorplans: plan ? [{ id: plan.id, url: `${plan.url}?size=R550X550` }] : [] }
  } satisfies ProjectUnitType
}
