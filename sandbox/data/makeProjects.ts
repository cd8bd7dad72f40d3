import { randomFrom } from './random'
import type { SampleSource } from './SampleSource'
import type { Place, Project } from './types'

export function makePlaces({ country, tables }: SampleSource): Place[] {
  return tables.places.map(([id, level, name, latitude, longitude, unitPrice, parentId, th]) => ({
    id,
    country,
    level,
    name: { en: name, th },
    parentId,
    latitude,
    longitude,
    unitPrice
  }))
}

export function makeProjects({ country, tables }: SampleSource, places: Place[]): Project[] {
  return tables.projects.map(
    ([name, typeCode, placeId, street, streetNumber, postalCode, year, floors, units, developer, th], index) => {
      const type = tables.propertyTypes[typeCode]
      const place = places.find(({ id }) => id === placeId)
      if (!type || !place) throw new Error(`"${name}" has an unknown type or place`)
      const random = randomFrom(name)
      const nearby = (value: number) => Number((value + (random.next() - 0.5) * 0.012).toFixed(6))
      return {
        id: tables.firstProjectId + index,
        country,
        name: { en: name, th },
        group: type.group,
        typeCode,
        typeName: { en: type.name, th: type.nameTh },
        placeId,
        street,
        streetNumber,
        postalCode,
        otherAddresses: tables.blocks[name]?.map(([number, code]) => ({ streetNumber: number, postalCode: code })),
        latitude: nearby(place.latitude),
        longitude: nearby(place.longitude),
        tenure: type.tenure,
        completionYear: year,
        floors,
        totalUnits: units,
        developer,
        facilities: type.facilities,
        unitTypes: [...type.units, ...(tables.moreUnits?.[name] ?? [])].map(([unit, bedrooms, bathrooms, area]) => ({
          name: unit,
          bedrooms,
          bathrooms,
          area
        })),
        unitPrice: Math.round(place.unitPrice * type.priceFactor * (0.94 + random.next() * 0.12))
      }
    }
  )
}
