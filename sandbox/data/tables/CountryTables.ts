import type { PlaceLevel, PropertyGroup } from '../types'

/** id, level, name, latitude, longitude, unit price, id of the place around it, Thai name */
type PlaceRow = [string, PlaceLevel, string, number, number, number, string?, string?]

/** name, type code, place, street, number, postal code, completion year, floors, units, developer, Thai name */
type ProjectRow = [string, string, string, string, string, string, number, number, number, string, string?]

/** What a unit type is called, its bedrooms, bathrooms and area */
type UnitRow = [string, number, number, number]

export interface PropertyType {
  group: PropertyGroup
  name: string
  nameTh?: string
  tenure: 'FREEHOLD' | 'LEASE99'
  /** Against the unit price of the place. */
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
  /** Street number and postal code of further blocks, by the project's name. */
  blocks: Record<string, [string, string][]>
  /** Types of homes that a project has beyond those of its property type, by its name. */
  moreUnits?: Record<string, UnitRow[]>
  /** name, licence, address */
  agencies: [string, string, string][]
  /** The enquirers' names. */
  people: string[]
  /** A phone number in which every "#" becomes a digit. */
  phone: string
  /** Yearly rent against the sale price. */
  rentalYield: number
  /** Prices are rounded to this, rents to a thousandth of it. */
  priceStep: number
}
