import type { ReferenceData, ReferenceItem } from '@service/wrapper-listings/ReferenceApi'
import {
  areaUnits,
  commonReferences,
  landTypes,
  listingTypes,
  malaysiaReferences,
  propertyGroups,
  type ReferenceRow,
  singaporeReferences
} from '../data/tables/references'
import type { Country, Place } from '../data/types'
import { countryTables, type World } from '../data/World'

const ownReferences: Record<Country, Record<string, ReferenceRow[]>> = {
  sg: singaporeReferences,
  my: malaysiaReferences,
  th: {}
}

/** Returns the options for a listing's fields in a country. */
export function referencesOf(world: World, country: Country, isThai: boolean): ReferenceData {
  const groups = propertyGroups[country]
  const types = Object.entries(countryTables[country].propertyTypes).map(
    ([code, { name, nameTh = '', group }]): ReferenceRow => [code, name, nameTh, group]
  )
  const rows: Record<string, ReferenceRow[]> = {
    bedrooms: [['-1', 'Studio', 'สตูดิโอ'], ...counts(1, 'Bedrooms', 'ห้องนอน')],
    bathrooms: counts(0, 'Bathrooms', 'ห้องน้ำ'),
    extrarooms: counts(0, 'Extra rooms', 'ห้องเสริม'),
    parkingSpaces: counts(0, 'Parking spaces', 'ที่จอดรถ'),
    ...commonReferences,
    ...ownReferences[country],
    ...areaUnits[country],
    listingTypes: listingTypes[country],
    propertyTypes: groups,
    propertySubTypes: [...types, ...landTypes[country]],
    ...(country === 'sg' && { hdbEstates: estates(world).map(place => [estateCode(world, place), place.name.en, '']) })
  }
  const text = (description: string, thai: string) => (isThai && thai) || description
  const { propertyCategories = [], furnishingDetailGroups = [], unitFeatureGroups = [] } = commonReferences
  const parents = [...propertyCategories, ...groups, ...furnishingDetailGroups, ...unitFeatureGroups]
  const names = new Map(parents.map(([code, name, thai]) => [code, text(name, thai)]))
  const item = ([code, description, thai, parentCode]: ReferenceRow): ReferenceItem => ({
    code,
    description: text(description, thai),
    ...(parentCode && { parentCode, parentName: names.get(parentCode) })
  })
  return Object.fromEntries(Object.entries(rows).map(([type, list]) => [type, list.map(item)]))
}

const counts = (first: number, name: string, thai: string): ReferenceRow[] =>
  Array.from({ length: 11 - first }, (_, index) => {
    const count = String(first + index)
    return [count, `${count} ${name}`, `${count} ${thai}`]
  })

const estates = (world: World): Place[] => world.places.where(({ level }) => level === 'estate')

/** Returns the code by which listings refer to an estate (a public housing town). */
export const estateCode = (world: World, estate: Place): string => String(estates(world).indexOf(estate) + 1)

export const estateByCode = (world: World, code: number | string): Place | undefined => estates(world)[Number(code) - 1]
