import type { PlaceLevel, PropertyGroup } from '../types'

/** Columns: ID, level, name, latitude, longitude, price per unit of area, ID of the parent place, Thai name */
type PlaceRow = [string, PlaceLevel, string, number, number, number, string?, string?]

/**
 * Columns: name, type code, place, street, number, postal code, completion year, floors, units, developer, Thai name
 */
type ProjectRow = [string, string, string, string, string, string, number, number, number, string, string?]

/** Columns: name, bedrooms, bathrooms, area */
type UnitRow = [string, number, number, number]

export interface PropertyType {
  group: PropertyGroup
  name: string
  nameTh?: string
  tenure: 'FREEHOLD' | 'LEASE99'
  /** Price per unit of area, relative to the usual price in the project's place. */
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
  /** Additional unit types by project name. Every project also has the unit types of its property type. */
  moreUnits?: Record<string, UnitRow[]>
  /** Columns: name, licence, address */
  agencies: [string, string, string][]
  /** Names of enquirers. */
  people: string[]
  /** Pattern of a phone number, in which every "#" stands for a digit. */
  phone: string
  /** Yearly rent as a share of the sale price. */
  rentalYield: number
  /** Sale prices are rounded to multiples of this amount, and monthly rents to multiples of `priceStep / 20`. */
  priceStep: number
}
