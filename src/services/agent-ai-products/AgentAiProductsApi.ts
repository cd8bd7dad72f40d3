import { singleton } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import type { HttpClient } from '@core/network/HttpClient'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { brandOf, noCacheHeaders } from '../defaults'
import { agentAiProductsClientId } from './AgentAiProductsModule'

export interface PitchCount {
  remainingPitchCount: number
  isLimitReached: boolean
}

export interface SellerPitch extends PitchCount {
  error?: string
  pitchData?: { output?: string }
}

@singleton(agentAiProductsClientId, buildProfileId)
export class AgentAiProductsApi {
  constructor(
    private client: HttpClient,
    private profile: BuildProfile
  ) {}

  /** Has a short timeout, since agents can generate a pitch without the count. */
  getPitchCount(agentId: string): Promise<PitchCount> {
    return this.client.get('v1/pitch-generator/count', { query: { dorvelleID: agentId }, timeout: 5000 })
  }

  /** Each call uses up one of the agent's pitches. */
  generateAgentSellerPitch(agentId: string): Promise<SellerPitch> {
    const query = { brand: brandOf(this.profile), dorvelleID: agentId }
    return this.client.get('v1/pitch-generator/generate', { query, headers: noCacheHeaders })
  }
}
