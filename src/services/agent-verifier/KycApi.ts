import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { agentVerifierClientId } from './AgentVerifierModule'
import type { KycStatus } from './KycStatus'

export interface KycQueryParams {
  dorvelleId: number | string
  brand: string
  agentCountry: string
}

/** The state of an agent's identity and licence check. */
export interface AgentKycData {
  /** The type of licence followed by its digits, such as "REN12345". */
  licenseNumber?: string
  fullName?: string
  status?: KycStatus
  /** How many more agents can be verified. */
  remainingSlots?: number
}

@singleton(agentVerifierClientId)
export class KycApi {
  constructor(private client: HttpClient) {}

  getAgentKyc({ dorvelleId, brand, agentCountry }: KycQueryParams): Promise<{ data?: AgentKycData }> {
    return this.client.get('v1/agent/kyc', { query: { dorvelleId, brand, agentCountry } })
  }
}
