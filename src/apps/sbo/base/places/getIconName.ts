import { referenceData } from '../codes/referenceData'

const {
  flat,
  apartment,
  condominium,
  serviceResidence,
  office,
  shop,
  shopOffice,
  retailSpace,
  retailOffice,
  detachedFactory,
  semiDFactory,
  terraceFactory,
  warehouse,
  industrialLand,
  clusterFactory,
  agricultureLand
} = referenceData.propertyTypeCodes

const buildings: readonly unknown[] = [
  flat,
  apartment,
  condominium,
  serviceResidence,
  office,
  shop,
  shopOffice,
  retailSpace,
  retailOffice
]
const industrial: readonly unknown[] = [
  detachedFactory,
  semiDFactory,
  terraceFactory,
  warehouse,
  industrialLand,
  clusterFactory
]

interface FoundPlace {
  /** From 1 (state) to 5 (building). */
  level?: number
  propertyTypeCode?: number | null
}

/** Returns the icon for a place in the search results. */
export function getIconName({ level, propertyTypeCode }: FoundPlace) {
  if (level === 1 || level === 2) return 'location'
  if (level === 3) return 'township'
  if (buildings.includes(propertyTypeCode)) return 'building'
  if (industrial.includes(propertyTypeCode)) return 'industrial'
  return propertyTypeCode === agricultureLand ? 'agriculture' : 'home'
}
