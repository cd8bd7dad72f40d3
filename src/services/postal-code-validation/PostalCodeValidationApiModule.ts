import { key, transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { settings } from '@platform/build/settings'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const postalCodeValidationApiClientId = key<HttpClient>('postalCodeValidationApiClient')

@transient()
export class PostalCodeValidationApiEndpoint extends ServiceEndpoint {
  override service = 'geocoding'
}
export const InternalPostalCodeValidationApiEndpoint = internalEndpoint(PostalCodeValidationApiEndpoint)

export const PostalCodeValidationApiModule = serviceModule(
  postalCodeValidationApiClientId,
  PostalCodeValidationApiEndpoint,
  () => ({
    headers: { 'Content-Type': 'application/json', Referer: settings.geocoding.referer },
    isAnonymous: !settings.geocoding.isOwnHost
  })
)
export const InternalPostalCodeValidationApiModule = internalModule(
  PostalCodeValidationApiEndpoint,
  InternalPostalCodeValidationApiEndpoint
)
