import { succeededOr } from '@core/results/Result'
import { atom } from 'jotai'
import { getFieldOptions } from '../getFieldOptions'
import { referencesDataResultAtom } from '../referenceAtoms'

const referencesAtom = atom(get => succeededOr(get(referencesDataResultAtom), []))
const createOptions = (type: string) => atom(get => getFieldOptions(type, get(referencesAtom)))

export const allPropertyTypesAtom = createOptions('propertyTypes')
export const allPropertySubTypesAtom = createOptions('propertySubTypes')
export const unitTypeOptionsAtom = createOptions('unitTypes')
export const directionOptionsAtom = createOptions('directions')
export const hdbEstateOptionsAtom = createOptions('hdbEstates')
export const landTitleTypesOptionsAtom = createOptions('landTitleTypes')
export const propertyFacilitiesOptionsAtom = createOptions('amenities')
export const tenureOptionsAtom = createOptions('tenures')
export const titleTypesOptionsAtom = createOptions('titleTypes')
