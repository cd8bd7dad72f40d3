import { settings } from '@platform/build/settings'
import type { GeocodingResponse } from '@service/postal-code-validation/PostalCodeValidationApi'
import { gmapsUrl } from '../addresses/serviceUrls'
import { COUNTRY } from '../constants/build'
import { NetworkService } from './NetworkService'
import { stores } from './stores'

/** Looks up the location of a postal code in this build's market. */
export function findPostalCode(code: string): Promise<GeocodingResponse> {
  const components = `country:${COUNTRY.toUpperCase()}|postal_code:${code}`
  const headers = { 'Content-Type': 'application/json', Referer: settings.geocoding.referer }
  return NetworkService.get(
    'geocode',
    { data: { region: COUNTRY, components } },
    { headers },
    gmapsUrl(stores().appState.locale),
    ''
  )
}
