import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { internalEndpoint, internalModule, MarketEndpoint, serviceModule } from '../serviceClient'

export const leadManagementClientId = key<HttpClient>('leadManagementClient')

@singleton()
export class LeadManagementEndpoint extends MarketEndpoint {
  override service = 'lead-management'
}
export const InternalLeadManagementEndpoint = internalEndpoint(LeadManagementEndpoint)

export const LeadManagementModule = serviceModule(leadManagementClientId, LeadManagementEndpoint)
export const InternalLeadManagementModule = internalModule(LeadManagementEndpoint, InternalLeadManagementEndpoint)
