import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { marketHeaders } from '../defaults'
import { CountryEndpoint, internalEndpoint, internalModule, serviceModule } from '../serviceClient'

export const wrapperListingsClientId = key<HttpClient>('wrapperListingsClient')

@singleton()
export class WrapperListingsEndpoint extends CountryEndpoint {
  override service = 'wrapper-listings'
}
export const InternalWrapperListingsEndpoint = internalEndpoint(WrapperListingsEndpoint)

export const WrapperListingsModule = serviceModule(wrapperListingsClientId, WrapperListingsEndpoint, marketHeaders)
export const InternalWrapperListingsModule = internalModule(WrapperListingsEndpoint, InternalWrapperListingsEndpoint)
