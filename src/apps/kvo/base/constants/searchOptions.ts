/** What the agent looks for a place or a project for. */
export const PropertyGroupTypeConst = { Residential: 'residential', Commercial: 'commercial' } as const
export type PropertyGroupTypeConst = (typeof PropertyGroupTypeConst)[keyof typeof PropertyGroupTypeConst]

const places = 'PROPERTY,REGION,STATE,DISTRICT,CITY,TOWNSHIP'

// What is suggested, and which groups of properties are left out.
export const OBJECT_TYPE_INCLUSION_RESIDENTIAL = `${places},HDB_ESTATE`
export const OBJECT_TYPE_INCLUSION_COMMERCIAL = places
export const PROPERTY_TYPE_GROUP_EXCLUSION_RESIDENTIAL = 'COMMERCIAL'
export const PROPERTY_TYPE_GROUP_EXCLUSION_COMMERCIAL = 'CONDO,APARTMENT,HDB,LANDED,TERRACED,SEMI,BUNGALOW'
