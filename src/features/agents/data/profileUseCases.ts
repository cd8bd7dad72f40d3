import { transient } from '@core/container/container'
import type { AgentProfileEntity } from '@core/database/AgentProfileEntity'
import type { ReportException } from '@core/results/ObservableUseCase'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { Loading, type Result, success } from '@core/results/Result'
import type { ListingDetails } from '@service/marketplace-bff/ListingsApi'
import { map, type Observable, startWith } from 'rxjs'
import { AgentProfileRepository } from './AgentProfileRepository'
import { ProfileUseCase } from './ProfileUseCase'

@transient(AgentProfileRepository)
export class LoadAgentProfileUseCase extends ObservableUseCase<[agentId: string], AgentProfileEntity> {
  constructor(private profiles: AgentProfileRepository) {
    super()
  }

  execute(agentId: string): Observable<Result<AgentProfileEntity>> {
    return this.profiles.observeAgentProfile(agentId).pipe(
      map(profile => success(profile)),
      startWith(Loading)
    )
  }

  onException(error: unknown, report: ReportException, id: string) {
    report(error, { id })
  }
}

@transient(AgentProfileRepository)
export class RefreshAgentProfileUseCase extends ProfileUseCase<[], void> {
  protected async run() {
    await this.profiles.refreshAgentProfile()
  }
}

@transient(AgentProfileRepository)
export class GetListingDetailsUseCase extends ProfileUseCase<[{ listingId: string }], ListingDetails> {
  protected run(query: { listingId: string }) {
    return this.profiles.fetchListingDetails(query)
  }
}
