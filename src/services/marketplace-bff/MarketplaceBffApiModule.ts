import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { BuildProfile } from '@platform/build/BuildProfile'
import { fixedInternalEndpoint, internalModule, MarketEndpoint, serviceModule } from '../serviceClient'

export const marketplaceBffApiClientId = key<HttpClient>('marketplaceBffApiClient')

@singleton()
export class MarketplaceBffEndpoint extends MarketEndpoint {
  override service = 'marketplace-bff'
}
export const InternalMarketplaceBffEndpoint = fixedInternalEndpoint(MarketplaceBffEndpoint)

/** This is the only service for which Sembrio's marketplace is a separate region. */
const regionQuery = () => ({
  query: { region: BuildProfile.select({ singapore: 'sg', malaysia: 'my', thailand: 'th', sembrio: 'sbo' }) }
})

export const MarketplaceBffApiModule = serviceModule(marketplaceBffApiClientId, MarketplaceBffEndpoint, regionQuery)
export const InternalMarketplaceBffApiModule = internalModule(MarketplaceBffEndpoint, InternalMarketplaceBffEndpoint)
