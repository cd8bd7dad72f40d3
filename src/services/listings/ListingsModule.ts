import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { regionQuery } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const listingsClientId = key<HttpClient>('listingsClient')

@singleton()
export class ListingsEndpoint extends ServiceEndpoint {
  override service = 'listings'
}
export const InternalListingsEndpoint = internalEndpoint(ListingsEndpoint)

export const ListingsModule = serviceModule(listingsClientId, ListingsEndpoint, regionQuery)
export const InternalListingsModule = internalModule(ListingsEndpoint, InternalListingsEndpoint)
