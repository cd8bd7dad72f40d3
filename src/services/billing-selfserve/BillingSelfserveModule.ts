import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { regionQuery } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const billingSelfserveClientId = key<HttpClient>('billingSelfserveClient')

@singleton()
export class BillingSelfserveEndpoint extends ServiceEndpoint {
  override service = 'billing-selfserve'
}
export const InternalBillingSelfserveEndpoint = internalEndpoint(BillingSelfserveEndpoint)

export const BillingSelfserveModule = serviceModule(billingSelfserveClientId, BillingSelfserveEndpoint, regionQuery)
export const InternalBillingSelfserveModule = internalModule(BillingSelfserveEndpoint, InternalBillingSelfserveEndpoint)
