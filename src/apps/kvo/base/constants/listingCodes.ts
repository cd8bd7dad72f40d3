// Codes as the listing services send them.

export const ListingType = { Sale: 'SALE', Rent: 'RENT' } as const

export const ListingSubType = { Proj: 'PROJ', Room: 'ROOM', Opt: 'OPT', Unit: 'UNIT', Shared: 'SHARED' } as const

export const PriceType = { Psf: 'PSF', PriceOnEnquiry: 'POA' } as const

export const MediaStatus = { Active: 'ACT', Suspended: 'SUSP', Flagged: 'FLAG' } as const

export const FeatureSource = {
  UnitFeatures: 'unit-features',
  FurnishingFeatures: 'furnishing-features',
  RoomRentalFeatures: 'room-rental-features'
} as const

export const TenancyType = { Tenanted: 'TENANTED', Untenanted: 'UNTENANTED' } as const

export const FurnishingCode = { Unfur: 'UNFUR', Part: 'PART', Full: 'FULL' } as const

export const FLOORPLAN_AVAILABLE = 0
export const FLOORPLAN_UNAVAILABLE = -1
