import type { ListingRecord } from '../record/ListingRecord'
import { typeOfProject } from './projectTypes'

/** Maps the names of property groups in the location search and in the reference data to their codes. */
const groups: Record<string, string> = {
  CONDO: 'N',
  APARTMENT: 'N',
  A: 'N',
  HDB: 'H',
  LANDED: 'L',
  HOUSE: 'L',
  TOWNHOUSE: 'L',
  TERRACED: 'L',
  SEMI: 'L',
  BUNGALOW: 'L',
  COMMERCIAL: 'C',
  OTHER: 'C'
}

/** Codes of all groups except C (commercial buildings). N, H and L are homes and their land, D is commercial land. */
const nonCommercialGroups = /^[NHLD]$/

interface Property {
  /** N is a flat, H public housing, L a house or a plot, and C commercial property. */
  group?: string
  /** Code of the property type, such as "CONDO". */
  type?: string
}

export function propertyOf({ property, isCommercial }: ListingRecord): Property {
  const { typeCode, typeGroup } = property ?? {}
  const isChosen = Array.isArray(typeCode)
  const code = isChosen ? typeCode[0] : typeGroup
  const isOther = !nonCommercialGroups.test(code ?? '') && (isCommercial || code?.length === 1)
  const group = (code && groups[code]) || (isOther ? 'C' : code || undefined)
  const ofProject = () => typeOfProject(property?.id) ?? (group === 'H' ? 'HDB' : undefined)
  return { group, type: isChosen ? ofProject() : (typeCode ?? undefined) }
}

/** Whether the property is commercial, including commercial land (group D). */
export const isBusiness = (listing: ListingRecord): boolean => /^[CD]$/.test(propertyOf(listing).group ?? '')
