import { transient } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import type { HttpClient } from '@core/network/HttpClient'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { regionOf } from '../defaults'
import { postalCodeValidationApiClientId } from './PostalCodeValidationApiModule'

export interface GeocodingResponse {
  /** "OK", or "ZERO_RESULTS" when no place has the postal code. */
  status: string
  results?: { geometry: { location: { lat: number; lng: number } } }[]
}

@transient(postalCodeValidationApiClientId, buildProfileId)
export class PostalCodeValidationApi {
  constructor(
    private client: HttpClient,
    private profile: BuildProfile
  ) {}

  validate(postalCode: string): Promise<GeocodingResponse> {
    const region = regionOf(this.profile)
    const components = `country:${region.toUpperCase()}|postal_code:${postalCode}`
    return this.client.get('geocode', { query: { region, components } })
  }
}
