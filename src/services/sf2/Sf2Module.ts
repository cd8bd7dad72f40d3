import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { strictRegionQuery } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const sf2ClientId = key<HttpClient>('sf2Client')

@singleton()
export class Sf2Endpoint extends ServiceEndpoint {
  override service = 'sf2'
}
export const InternalSf2Endpoint = internalEndpoint(Sf2Endpoint)

export const Sf2Module = serviceModule(sf2ClientId, Sf2Endpoint, strictRegionQuery)
export const InternalSf2Module = internalModule(Sf2Endpoint, InternalSf2Endpoint)
