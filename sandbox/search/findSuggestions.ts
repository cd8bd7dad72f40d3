import { schools } from '../data/tables/schools'
import { stations } from '../data/tables/stations'
import { thaiStreets } from '../data/tables/thaiStreets'
import type { Coordinates, Country, LocalText, Place, PlaceLevel, Project } from '../data/types'
import type { World } from '../data/World'
import { estateCode } from '../listings/references'
import { isInKlangValley } from './klangValley'

export interface SearchSuggestion extends Coordinates {
  objectId: string
  objectType: string
  name: LocalText
  /** Name of the surrounding area. */
  description: LocalText
  /** Kind of the place as text, such as "District". */
  kind: LocalText
  placeId: string
  /** Missing for suggestions that are places. */
  propertyTypeGroup?: string
}

export interface Criteria {
  country: Country
  text: string
  /** Types of suggestions to include. Missing or empty for all types. */
  types?: string[]
  withoutTypes?: string[]
  groups?: string[]
  withoutGroups?: string[]
  withoutKlangValley?: boolean
}

/** Names of the place levels, which differ between services. The first name is the default. */
const typesOf: Record<PlaceLevel, string[]> = {
  region: ['REGION'],
  state: ['STATE', 'REGION'],
  district: ['DISTRICT'],
  city: ['CITY', 'DISTRICT'],
  township: ['TOWNSHIP'],
  estate: ['HDB_ESTATE']
}

const kindOf: Record<PlaceLevel, LocalText> = {
  region: { en: 'Region', th: 'ภูมิภาค' },
  state: { en: 'State', th: 'จังหวัด' },
  district: { en: 'District', th: 'เขต/อำเภอ' },
  city: { en: 'City' },
  township: { en: 'Township' },
  estate: { en: 'HDB Estate' }
}

const groupOf: Record<string, string> = {
  CONDO: 'CONDO',
  EXCON: 'CONDO',
  SRES: 'CONDO',
  APT: 'APARTMENT',
  HDB: 'HDB',
  TERRA: 'TERRACED',
  TOWN: 'TERRACED',
  SEMI: 'SEMI',
  BUNG: 'BUNGALOW'
}

/** Splits a query parameter such as "HDB,CONDO". */
export const listOf = (text = ''): string[] => text.split(',').filter(Boolean)

const matchesAny = (allowed: string[], values: string[]) =>
  allowed.length === 0 || values.some(value => allowed.includes(value))

/** Returns places, stations, schools, streets and then projects. Names that start with the text come first. */
export function findSuggestions(world: World, criteria: Criteria): SearchSuggestion[] {
  const { country, text, types = [], withoutTypes = [], groups = [], withoutGroups = [], withoutKlangValley } = criteria
  const search = text.trim().toLowerCase()
  const matches = (...texts: (string | undefined)[]) => texts.some(each => each?.toLowerCase().includes(search))

  const places = world.places
    .where(({ country: own, id, name }) => own === country && matches(id, name.en, name.th))
    .filter(
      ({ level }) => matchesAny(types, typesOf[level]) && !typesOf[level].some(type => withoutTypes.includes(type))
    )
    .map(place => ofPlace(world, place, types))
  const marks = landmarks(world, country).filter(
    ({ objectType, name }) => matchesAny(types, [objectType]) && !withoutTypes.includes(objectType) && matches(name.en)
  )
  const isForProjects = matchesAny(types, ['PROPERTY']) && !withoutTypes.includes('PROPERTY')
  const projects = isForProjects ? world.searchProjects(country, text).map(project => ofProject(world, project)) : []

  const startsWith = ({ name: { en, th } }: SearchSuggestion) =>
    Number([en, th].some(name => name?.toLowerCase().startsWith(search)))
  return [...(groups.length > 0 ? [] : [...places, ...marks]), ...projects]
    .filter(({ propertyTypeGroup = '' }) => matchesAny(groups, [propertyTypeGroup]))
    .filter(({ propertyTypeGroup = '' }) => !withoutGroups.includes(propertyTypeGroup))
    .filter(({ placeId }) => !withoutKlangValley || !isInKlangValley(world, placeId))
    .sort((a, b) => startsWith(b) - startsWith(a))
}

/** Returns the ID of a suggestion for a service. Services identify an estate (a public housing town) by its code. */
export function publicIdOf(world: World, { objectId, objectType }: SearchSuggestion): string {
  const estate = objectType === 'HDB_ESTATE' && world.places.get(objectId)
  return estate ? estateCode(world, estate) : objectId
}

/** Returns stations, schools and streets as suggestions, each with the nearest district. */
function landmarks(world: World, country: Country): SearchSuggestion[] {
  const nearestDistrict = (point: Coordinates) => {
    const distanceTo = (place: Place) => Math.hypot(place.latitude - point.latitude, place.longitude - point.longitude)
    const districts = world.places.where(place => place.country === country && place.level === 'district')
    return districts.reduce((nearest, place) => (distanceTo(place) < distanceTo(nearest) ? place : nearest))
  }
  const toSuggestion = (
    objectType: string,
    kind: string,
    objectId: string,
    name: string,
    point: Coordinates
  ): SearchSuggestion => {
    const { id, name: description } = nearestDistrict(point)
    const { latitude, longitude } = point
    return {
      objectId,
      objectType,
      name: { en: name },
      kind: { en: kind },
      description,
      placeId: id,
      latitude,
      longitude
    }
  }
  if (country !== 'sg') return []
  const projects = world.projects.where(each => each.country === country && !each.isUnverified)
  return [
    ...(stations[country] ?? []).map(([codes, name, latitude, longitude]) =>
      toSuggestion('MRT_STATION', 'MRT Station', codes, `${name} MRT Station`, { latitude, longitude })
    ),
    ...schools.map(([name, latitude, longitude], index) =>
      toSuggestion('SCHOOL', 'School', `SCHOOL-${index + 1}`, name, { latitude, longitude })
    ),
    ...projects.map(project => toSuggestion('STREET', 'Street', `STREET-${project.id}`, project.street, project))
  ]
}

function ofPlace(world: World, place: Place, types: string[]): SearchSuggestion {
  const names = typesOf[place.level]
  return {
    objectId: place.id,
    objectType: names.find(name => types.includes(name)) ?? names[0]!,
    name: place.name,
    description: join(world.placesAbove(place.id).slice(1)),
    kind: kindOf[place.level],
    placeId: place.id,
    latitude: place.latitude,
    longitude: place.longitude
  }
}

function ofProject(world: World, project: Project): SearchSuggestion {
  const { id, name, street, streetNumber, placeId, typeName, typeCode, latitude, longitude } = project
  const area = join(world.placesAbove(placeId).slice(0, 2))
  return {
    objectId: String(id),
    objectType: 'PROPERTY',
    name,
    description: {
      en: `${streetNumber} ${street}, ${area.en}`,
      th: area.th && `${streetNumber} ${thaiStreets[street] ?? street} ${area.th}`
    },
    kind: typeName,
    placeId,
    latitude,
    longitude,
    propertyTypeGroup: groupOf[typeCode] ?? 'COMMERCIAL'
  }
}

const join = (places: Place[]): LocalText => ({
  en: places.map(({ name }) => name.en).join(', '),
  th: places.every(({ name }) => name.th) ? places.map(({ name }) => name.th).join(' ') : undefined
})
