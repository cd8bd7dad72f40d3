import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { CountryEndpoint, internalEndpoint, internalModule, serviceModule } from '../serviceClient'

export const gravonoClientId = key<HttpClient>('gravonoClient')

@singleton()
export class GravonoEndpoint extends CountryEndpoint {
  override service = 'gravono'
}
export const InternalGravonoEndpoint = internalEndpoint(GravonoEndpoint)

export const GravonoModule = serviceModule(gravonoClientId, GravonoEndpoint)
export const InternalGravonoModule = internalModule(GravonoEndpoint, InternalGravonoEndpoint)
