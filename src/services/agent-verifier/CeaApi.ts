import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { agentVerifierClientId } from './AgentVerifierModule'

/** An entry in Singapore's register of licensed estate agents. */
export interface RegisteredAgent {
  /** Licence number. */
  registration_no: string
  salesperson_name: string
}

/** The name that an agent goes by. In the register, it is in brackets: "TAN AH KOW (CASEY TAN)". */
export const preferredNameOf = (salesperson: string): string => /\(([^)]*)\)/.exec(salesperson)?.[1] || salesperson

@singleton(agentVerifierClientId)
export class CeaApi {
  constructor(private client: HttpClient) {}

  /** `dorvelleId` is the ID of the agent who sends the request. */
  getRegisteredAgent(licenseId: string, dorvelleId: number | string): Promise<RegisteredAgent> {
    return this.client.get('v1/cea/agent', { query: { licenseId, dorvelleId } })
  }
}
