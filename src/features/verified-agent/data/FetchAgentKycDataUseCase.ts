import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import type { AgentKycData, KycQueryParams } from '@service/agent-verifier/KycApi'
import { defer, map } from 'rxjs'
import { VerifiedAgentRepository } from './VerifiedAgentRepository'

@transient(VerifiedAgentRepository)
export class FetchAgentKycDataUseCase extends ObservableUseCase<[KycQueryParams], AgentKycData | undefined> {
  constructor(private repository: VerifiedAgentRepository) {
    super()
  }

  execute(query: KycQueryParams) {
    return defer(() => this.repository.fetchKycData(query)).pipe(map(data => success(data)))
  }

  /** Don't report failures: without data, the card just isn't shown. */
  onException() {}
}
