/*
 * Translates the world's projects into the codes, references and levels that Sembrio's responses
 * use. typeCodes links the two sets of property types and is read in both directions:
 * propertyTypeOf goes from project to Sembrio, kelvaroType goes back.
 */
import { isCommercialOffice, isHighRise, isIndustrialFactory } from '@sbo/base/codes/propertyTypeClasses'
import { referenceData } from '@sbo/base/codes/referenceData'
import type { Project } from '../data/types'
import type { World } from '../data/World'
import { english } from './common'
import { lists, referenceOf } from './references'

const codes = referenceData.propertyTypeCodes

const typeCodes: Record<string, number> = {
  CONDO: codes.condominium,
  SRES: codes.serviceResidence,
  APT: codes.apartment,
  TERRA: codes.terraceHouse,
  SEMI: codes.semiDHouse,
  BUNG: codes.bungalow,
  OFF: codes.office,
  SHOP: codes.shopOffice,
  BLAND: codes.bungalowLand,
  RLAND: codes.residentialLand,
  CLAND: codes.commercialLand,
  ILAND: codes.industrialLand,
  ALAND: codes.agricultureLand
}

/** Converts one of Sembrio's property types to the most similar type on Kelvaro. */
export function kelvaroType(code: number | null): string {
  // An exact counterpart wins. The broader classes below are consulted only for codes that
  // typeCodes doesn't contain.
  const same = Object.entries(typeCodes).find(([, each]) => each === code)
  if (same) return same[0]
  if (isHighRise(code)) return 'APT'
  return isCommercialOffice(code) || isIndustrialFactory(code) ? 'SHOP' : 'TERRA'
}

export const propertyTypeOf = (project?: Project) => referenceOf('propertyTypes', typeCodes[project?.typeCode ?? ''])

/**
 * Group "C" gives category 2. Every other group gives 1, and so does a missing project.
 */
export const propertyCategoryOf = (project?: Project) =>
  referenceOf('propertyCategoryTypes', project?.group === 'C' ? 2 : 1)

/**
 * Only the number of facilities matters, not which they are: a project with three gets the first
 * three entries of the reference list.
 */
export const facilitiesOf = (project?: Project) => lists.buildingFacilities.slice(0, project?.facilities.length ?? 0)

/** Returns the street with its number. */
export const streetOf = ({ streetNumber, street }: Project) => [streetNumber, street].filter(Boolean).join(' ')

/**
 * Passes undefined through, so a level that doesn't exist stays empty. The "n-" prefix must match
 * what fromNanoId in placeLookups.ts removes.
 */
const level = (place: { id: number | string; name: { en: string } } | undefined) =>
  place && { id: String(place.id), nanoId: `n-${place.id}`, text: english(place.name.en) }

/** Returns all levels of a location, from the state to the building. */
export const levelsOf = (world: World, placeId: string, project?: Project) => ({
  level1: level(world.placeOfLevel(placeId, 'state')),
  level2: level(world.placeOfLevel(placeId, 'city')),
  level3: level(world.placeOfLevel(placeId, 'township')),
  level4: project && streetOf(project) ? { text: english(streetOf(project)) } : undefined,
  level5: level(project)
})
