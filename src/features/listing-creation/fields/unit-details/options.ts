/*
 * Turns the reference data into lists of options that the fields can offer. Each list is a derived
 * atom that picks one type out of referencesAtom, so it is computed again when the references
 * change. A few atoms narrow a list further, to a single unit or to the uses that fit the sub-type
 * in the draft.
 */
import { succeededOr } from '@core/results/Result'
import { type Atom, atom } from 'jotai'
import { usesOf } from '../../draft/usesOf'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { getFieldOptions } from '../getFieldOptions'
import { detailsReferencesDataResultAtom } from '../referenceAtoms'

/**
 * The code is text unless a list converts it, as the counts do.
 */
export interface Option<C = string> {
  code: C
  description: string
}

/**
 * Unless the references have loaded successfully, this is an empty list, so readers needn't handle
 * loading or failure themselves.
 */
export const referencesAtom = atom(get => succeededOr(get(detailsReferencesDataResultAtom), []))

/**
 * Without a read function the codes stay strings. With one, the option type follows from what it
 * returns, so the code '3' read by count becomes the number 3.
 */
function createOptions(type: string): Atom<Option[]>
function createOptions<C>(type: string, read: (code: string) => C): Atom<Option<C>[]>
function createOptions(type: string, read: (code: string) => unknown = code => code) {
  return atom(get =>
    getFieldOptions(type, get(referencesAtom)).map(({ code, description }) => ({ code: read(code), description }))
  )
}

/** Converts a code to a number, because the draft stores counts as numbers. */
const count = (code: string) => Number.parseInt(code, 10)

export const bedroomAtom = createOptions('bedrooms', count)
export const bathroomAtom = createOptions('bathrooms', count)
export const parkingSpotsAtom = createOptions('parkingSpaces', count)

export const roomTypeAtom = createOptions('roomTypes')
export const hdbTypeAtom = createOptions('hdbTypes')
export const floorLevelAtom = createOptions('floorLevels')
export const sellerResidenciesAtom = createOptions('sellerResidencies')
export const sellerEthnicitiesAtom = createOptions('sellerEthnicities')
export const tenantGenderAtom = createOptions('tenantGenders')
export const cookingRuleAtom = createOptions('cookingTypes')
export const furnishingAtom = createOptions('furnishings')
export const conditionAtom = createOptions('conditions')
export const airConditionerAtom = createOptions('airConditioner')
export const floorLoadingCategoriesAtom = createOptions('floorLoadingCategories')
export const electricityPhaseAtom = createOptions('electricityPhases')

const floorSizeUnitsAtom = createOptions('floorareaUnits')
/** The unit of all floor sizes in the market. */
export const floorSizeUnitAtom = atom((get): Option | undefined => get(floorSizeUnitsAtom)[0])

const landAreaUnitsAtom = createOptions('landareaUnits')
/**
 * Undefined means that the references aren't there yet, which an empty list of units couldn't tell
 * apart from a market without units.
 */
export const landAreaUnitAtom = atom(get => (get(referencesAtom).length > 0 ? get(landAreaUnitsAtom) : undefined))

const allUsesAtom = createOptions('propertyUses')
/**
 * Depends on the draft as well, so choosing another sub-type computes the uses again.
 */
export const propertyUsesAtom = atom(get => usesOf(get(draftFieldFamily('propertySubType')), get(allUsesAtom)))
