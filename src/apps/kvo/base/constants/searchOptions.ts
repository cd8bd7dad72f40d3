/** Whether the agent searches for homes or for commercial property. */
export const PropertyGroupTypeConst = { Residential: 'residential', Commercial: 'commercial' } as const
export type PropertyGroupTypeConst = (typeof PropertyGroupTypeConst)[keyof typeof PropertyGroupTypeConst]

const places = 'PROPERTY,REGION,STATE,DISTRICT,CITY,TOWNSHIP'

// Parameters for location searches: object types to suggest, and property groups to exclude.
export const OBJECT_TYPE_INCLUSION_RESIDENTIAL = `${places},HDB_ESTATE`
export const OBJECT_TYPE_INCLUSION_COMMERCIAL = places
export const PROPERTY_TYPE_GROUP_EXCLUSION_RESIDENTIAL = 'COMMERCIAL'
export const PROPERTY_TYPE_GROUP_EXCLUSION_COMMERCIAL = 'CONDO,APARTMENT,HDB,LANDED,TERRACED,SEMI,BUNGALOW'
