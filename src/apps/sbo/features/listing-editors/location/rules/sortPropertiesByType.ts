import { referenceData } from '../../../../base/codes/referenceData'
import { localize } from '../../../../base/formats/localize'
import type { Place } from '../../../../stores/places/Suggestion'

const codes = referenceData.propertyTypeCodes

const order = [
  codes.apartment,
  codes.bungalow,
  codes.bungalowLand,
  codes.clusterHouse,
  codes.condominium,
  codes.flat,
  codes.residentialLand,
  codes.semiDHouse,
  codes.serviceResidence,
  codes.terraceHouse,
  codes.townhouse,
  codes.commercialBungalow,
  codes.commercialLand,
  codes.commercialSemiD,
  codes.hotelResort,
  codes.office,
  codes.retailOffice,
  codes.retailSpace,
  codes.shop,
  codes.shopOffice,
  codes.sofo,
  codes.soho,
  codes.sovo,
  codes.clusterFactory,
  codes.detachedFactory,
  codes.industrialLand,
  codes.semiDFactory,
  codes.terraceFactory,
  codes.warehouse,
  codes.agricultureLand
]

export const createBuildingsSortedMap = () => new Map<number, Place[]>(order.map(code => [code, []]))

const compare = (one: Place, other: Place) => {
  const [name, otherName] = [localize(one.level5?.text), localize(other.level5?.text)]
  return name && otherName ? name.localeCompare(otherName) : 0
}

/** Sorts buildings by type, then by name. Leaves out types that aren't in `order`. */
export function sortPropertiesByType(places?: readonly Place[] | null): Place[] {
  const groups = createBuildingsSortedMap()
  for (const place of places ?? []) groups.get(place.propertyType?.code ?? 0)?.push(place)
  return [...groups.values()].flatMap(group => group.sort(compare))
}
