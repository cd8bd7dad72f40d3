import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { marketHeaders } from '../defaults'
import { CountryEndpoint, internalEndpoint, internalModule, serviceModule } from '../serviceClient'

export const dorvelleApiClientId = key<HttpClient>('dorvelleApiClient')

@singleton()
export class DorvelleApiEndpoint extends CountryEndpoint {
  override service = 'wrapper-listings'
}
export const InternalDorvelleApiEndpoint = internalEndpoint(DorvelleApiEndpoint)

export const DorvelleApiModule = serviceModule(dorvelleApiClientId, DorvelleApiEndpoint, marketHeaders)
export const InternalDorvelleApiModule = internalModule(DorvelleApiEndpoint, InternalDorvelleApiEndpoint)
