import type { ListingCard } from '@core/agent-profile/ListingCard'
import { transient } from '@core/container/container'
import type { ActiveListingsQuery, ListingCluster } from '@service/marketplace-bff/ListingsApi'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import { ProfileUseCase } from '../data/ProfileUseCase'

@transient(AgentProfileRepository)
export class ActiveListingsUseCase extends ProfileUseCase<[ActiveListingsQuery], ListingCard[]> {
  protected run(query: ActiveListingsQuery) {
    return this.profiles.fetchActiveListings(query)
  }
}

/** Loads the pins for a map. Listings whose pins would overlap share one. */
@transient(AgentProfileRepository)
export class ActiveListingClustersUseCase extends ProfileUseCase<[ActiveListingsQuery], ListingCluster[]> {
  protected run(query: ActiveListingsQuery) {
    return this.profiles.fetchActiveListingsClusters(query)
  }
}
