import type { ListingCard } from '@core/agent-profile/ListingCard'
import { transient } from '@core/container/container'
import type { ActiveListingsQuery } from '@service/marketplace-bff/ListingsApi'
import { AgentProfileRepository } from '../../data/AgentProfileRepository'
import { ProfileUseCase } from '../../data/ProfileUseCase'

@transient(AgentProfileRepository)
export class GetAllActiveListingsUseCase extends ProfileUseCase<[ActiveListingsQuery], ListingCard[]> {
  protected run(query: ActiveListingsQuery) {
    return this.profiles.getAllActiveListings(query)
  }
}

@transient(AgentProfileRepository)
export class UpdateHighlightedListingsUseCase extends ProfileUseCase<
  [{ listingIds: string[] }, options: readonly ListingCard[], original: readonly string[]],
  void
> {
  protected async run(
    selection: { listingIds: string[] },
    options: readonly ListingCard[],
    original: readonly string[]
  ) {
    await this.profiles.updateHighlightedListings(selection, options, original)
  }
}
