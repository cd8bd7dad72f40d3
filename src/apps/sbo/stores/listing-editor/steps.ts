/** Routes of the older listing editor's steps, in order. */
export const STEP = {
  listingType: 'LegacyListingType',
  location: 'LegacyLocation',
  propertyDetails: 'LegacyPropertyDetails',
  descriptionMedia: 'LegacyDescriptionMedia',
  upgradePublish: 'LegacyUpgradePublish'
} as const

export type LegacyStep = (typeof STEP)[keyof typeof STEP]

const fields = [
  'storey',
  'buildingName',
  'district',
  'area',
  'address',
  'unitNumber',
  'floor',
  'hideUnitFloor',
  'map',
  'salePrice',
  'rentPrice',
  'saleableArea',
  'grossArea',
  'isSaleableAreaVerified',
  'outdoorArea',
  'propertyLayout',
  'floorZone',
  'bedroom',
  'bathroom',
  'carpark',
  'hideCarpark',
  'orientation',
  'view',
  'condition',
  'propertyFacilities',
  'buildingFacilities',
  'description',
  'images',
  'floorplans',
  'video',
  'package',
  'hideBuildingName',
  'title',
  'commercialLot',
  'township',
  'postCode',
  'block',
  'location',
  'property',
  'state',
  'city',
  'street',
  'propertyCategory',
  'propertyType',
  'blockUnitFloor'
] as const

/** Field names of the older listing editor. */
export const FIELD = Object.fromEntries(fields.map(name => [name, name])) as { [N in (typeof fields)[number]]: N }
