import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { regionQuery } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const bffClientId = key<HttpClient>('bffClient')

@singleton()
export class BffEndpoint extends ServiceEndpoint {
  override service = 'bff'
}
export const InternalBffEndpoint = internalEndpoint(BffEndpoint)

export const BffModule = serviceModule(bffClientId, BffEndpoint, regionQuery)
export const InternalBffModule = internalModule(BffEndpoint, InternalBffEndpoint)
