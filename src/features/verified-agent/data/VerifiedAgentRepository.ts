import { transient } from '@core/container/container'
import { type AgentKycData, KycApi, type KycQueryParams } from '@service/agent-verifier/KycApi'

@transient(KycApi)
export class VerifiedAgentRepository {
  constructor(private api: KycApi) {}

  async fetchKycData(query: KycQueryParams): Promise<AgentKycData | undefined> {
    return (await this.api.getAgentKyc(query)).data
  }
}
