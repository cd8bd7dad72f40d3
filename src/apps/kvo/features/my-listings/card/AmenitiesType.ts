export const AmenitiesType = { Bathroom: 'bathrooms', Bedroom: 'bedrooms' } as const
export type AmenitiesType = (typeof AmenitiesType)[keyof typeof AmenitiesType]
