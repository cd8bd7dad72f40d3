import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { agentVerifierClientId } from './AgentVerifierModule'

/** An entry of the licence register of Singapore's estate agents. */
export interface RegisteredAgent {
  /** The number of the licence. */
  registration_no: string
  salesperson_name: string
}

/** The register writes names as in "TAN AH KOW (CASEY TAN)": agents go by the one in brackets. */
export const calledName = (salesperson: string): string => /\(([^)]*)\)/.exec(salesperson)?.[1] || salesperson

@singleton(agentVerifierClientId)
export class CeaApi {
  constructor(private client: HttpClient) {}

  /** `dorvelleId` is the agent who asks. */
  getRegisteredAgent(licenseId: string, dorvelleId: number | string): Promise<RegisteredAgent> {
    return this.client.get('v1/cea/agent', { query: { licenseId, dorvelleId } })
  }
}
