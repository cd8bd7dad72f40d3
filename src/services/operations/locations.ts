import { LocationApi } from '../location/LocationApi'
import { LocationGroupFilter } from '../location/LocationGroupFilter'
import { PostalCodeValidationApi } from '../postal-code-validation/PostalCodeValidationApi'
import type { DescribeOperations } from './Operations'

export const locations: DescribeOperations = ({ get }) => {
  const levels = 'GET v1/public/geo/locations/level'
  const group = LocationGroupFilter.NonKlangValley
  return {
    address: 'locations',
    headers: { 'accept-language': 'en-GB' },
    operations: [
      [() => get(LocationApi).getLocationLevels('300'), `${levels}/300?limit=500`],
      [
        () => get(LocationApi).getLocationLevels('500', { parentLevelCodes: 'all', group }),
        `${levels}/500?limit=500&parentLevelCodes=all&group=nonklangvalley`
      ],
      [
        () => get(LocationApi).getLocationLevels('600', { parentId: 'my-kul' }),
        `${levels}/600?limit=500&parentId=my-kul`
      ]
    ]
  }
}

export const postalCodes: DescribeOperations = ({ get, region, postalCode }) => ({
  address: 'geocoding',
  headers: { 'content-type': 'application/json', referer: 'http://localhost:4010/' },
  isAnonymous: true,
  operations: [
    [
      () => get(PostalCodeValidationApi).validate(postalCode),
      `GET geocode?region=${region}&components=country:${region.toUpperCase()}|postal_code:${postalCode}`
    ]
  ]
})
