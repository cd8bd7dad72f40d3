import type { PlaceLevel, PropertyGroup } from '../types'

/** ID, level, name, latitude, longitude, unit price, ID of the parent place, Thai name */
type PlaceRow = [string, PlaceLevel, string, number, number, number, string?, string?]

/** Name, type code, place, street, number, postal code, completion year, floors, units, developer, Thai name */
type ProjectRow = [string, string, string, string, string, string, number, number, number, string, string?]

/** Name, bedrooms, bathrooms, area */
type UnitRow = [string, number, number, number]

export interface PropertyType {
  group: PropertyGroup
  name: string
  nameTh?: string
  tenure: 'FREEHOLD' | 'LEASE99'
  /** Factor by which the unit price differs from that of the place. */
  priceFactor: number
  facilities: string[]
  units: UnitRow[]
}

export interface CountryTables {
  firstProjectId: number
  firstListingId: number
  places: PlaceRow[]
  propertyTypes: Record<string, PropertyType>
  projects: ProjectRow[]
  /** Street numbers and postal codes of additional blocks, by project name. */
  blocks: Record<string, [string, string][]>
  /** Unit types that a project has in addition to those of its property type, by project name. */
  moreUnits?: Record<string, UnitRow[]>
  /** Name, licence, address */
  agencies: [string, string, string][]
  /** Names of enquirers. */
  people: string[]
  /** A phone number in which every "#" becomes a digit. */
  phone: string
  /** Yearly rent as a share of the sale price. */
  rentalYield: number
  /** Sale prices are rounded to this, monthly rents to a twentieth of it. */
  priceStep: number
}
