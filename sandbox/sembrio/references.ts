import type { ReferenceEntry } from '@sbo/base/codes/ReferenceEntry'
import { referenceData } from '@sbo/base/codes/referenceData'
import type { SchemaPart } from './SchemaPart'

type Entry = ReferenceEntry & { label: string }

const entry = (code: number, description: string): Entry => ({ code, description, label: description })

/** Converts "2.5storeyTerraceHouse" to "2.5 Storey Terrace House". */
const wordsOf = (name: string) =>
  name
    .replace(/([A-Z])/g, ' $1')
    .replace(/^([\d.]+)/, '$1 ')
    .replace(/(^| )[a-z]/g, letter => letter.toUpperCase())

const fromCodes = (codes: Record<string, number>) =>
  Object.entries(codes).map(([name, code]) => entry(code, wordsOf(name)))
const numbered = (...names: string[]) => names.map((name, index) => entry(index + 1, name))

const groups = fromCodes(referenceData.propertyGroupTypeCodes)
const commercial = [12, 13, 14, 15, 16, 17, 18, 19, 20, 27, 28, 29]
const industrial = [21, 22, 23, 24, 25, 30, 43]
const groupOf = (code: number) =>
  groups[commercial.includes(code) ? 1 : industrial.includes(code) ? 2 : code === 26 ? 3 : 0]

const categoryOf = (group: Entry) => entry(group.code === 1 ? 1 : 2, group.code === 1 ? 'Residential' : 'Commercial')
const propertyTypes = fromCodes(referenceData.propertyTypeCodes).map(type => ({ ...type, parent: groupOf(type.code) }))

const { flat, apartment, condominium, serviceResidence } = referenceData.propertyTypeCodes
const counts = [...numbered(...'123456789'.split('')), entry(10, '10+')]
const unitTypeNames = 'Intermediate,Corner Lot,End Lot,Duplex,Triplex,Penthouse,Studio,Soho,Dual Key'.split(',')

const bedrooms = [entry(referenceData.bedroomCodes.studio, 'Studio'), ...counts]

/** Sembrio's option lists by name. Each option has a code and a text. */
export const lists = {
  propertyTypes,
  propertyGroupTypes: groups.map(group => ({
    ...group,
    parent: categoryOf(group),
    children: propertyTypes.filter(({ parent }) => parent === group)
  })),
  channels: [entry(1, 'Sale'), entry(2, 'Rent'), entry(3, 'Sale & Rent')],
  listingProducts: fromCodes(referenceData.productCodes),
  bedrooms,
  bathrooms: counts,
  carParks: counts,
  propertyDirections: numbered(...'North,North East,East,South East,South,South West,West,North West'.split(',')),
  conditions: numbered('Unfurnished', 'Partially Furnished', 'Fully Furnished'),
  unitFeatures: numbered('Air-Conditioning', 'Balcony', 'Built-in Wardrobes', 'Kitchen Cabinet', 'Water Heater'),
  listingProductDurations: [entry(7, '7 days'), entry(14, '14 days'), entry(30, '30 days')],
  buildingFacilities: numbered('Swimming Pool', 'Gymnasium', 'Playground', '24-hour Security', 'Covered Parking'),
  quoteTypes: numbered('Listing Credit', 'Featured Credit', 'Ad Credit', 'Universal Credit'),
  listingActivityGroup: numbered('Publish', 'Upgrade', 'Extend', 'Readvertise'),
  announcementTypes: numbered('General', 'Update', 'Alert', 'Calendar', 'Webinar'),
  propertyCategoryTypes: fromCodes(referenceData.propertyCategoryTypeCodes),
  storeys: numbered('1', '1.5', '2', '2.5', '3', '3.5', '4', '4.5'),
  tenures: [entry(1, 'Freehold'), entry(2, 'Leasehold'), entry(3, 'Malay Reserved Land')],
  titleTypes: numbered('Individual', 'Strata', 'Master'),
  landTitleTypes: numbered('Residential', 'Commercial', 'Industrial', 'Agriculture'),
  occupancies: numbered('Vacant', 'Tenanted', 'Owner Occupied'),
  measurements: [entry(1, 'sq. ft.'), entry(2, 'acres')],
  locationIssueTypes: numbered('The address is missing', 'The pin is in the wrong place', 'The building is missing'),
  /** A unit type that belongs to several property types is listed once for each of them. */
  unitTypes: [flat, apartment, condominium, serviceResidence].flatMap(code =>
    numbered(...unitTypeNames).map(type => ({ ...type, parent: { code, parent: { code: 1, parent: { code: 1 } } } }))
  )
}

type ListName = Exclude<keyof typeof lists, 'unitTypes'>
export const referenceOf = (list: ListName, code: number | null | undefined) =>
  lists[list].find(each => each.code === code)

export const references: SchemaPart = {
  schema: `
    extend type Query {
      references: References
      referenceTypes(names: [String!]): [ReferenceGroup!]
    }
    type References { ${Object.keys(lists)
      .map(name => `${name}: [Reference!]`)
      .join(' ')} }
    type ReferenceGroup { name: String!, values: [Reference!]! }`,
  Query: {
    references: () => lists,
    referenceTypes: ({ names }: { names?: string[] }) =>
      Object.entries(lists)
        .filter(([name]) => !names || names.includes(name))
        .map(([name, values]) => ({ name, values }))
  }
}
