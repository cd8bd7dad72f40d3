import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { strictRegionQuery } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const adsProductsClientId = key<HttpClient>('AdsProductsClient')

@singleton()
export class AdsProductsEndpoint extends ServiceEndpoint {
  override service = 'ads-products'
  override path = '/api'
}
export const InternalAdsProductsEndpoint = internalEndpoint(AdsProductsEndpoint)

export const AdsProductsModule = serviceModule(adsProductsClientId, AdsProductsEndpoint, strictRegionQuery)
export const InternalAdsProductsModule = internalModule(AdsProductsEndpoint, InternalAdsProductsEndpoint)
