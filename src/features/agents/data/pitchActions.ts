import type { SellerPitchRecord } from '@core/agent-profile/AgentProfile'
import { isLooselyEqual } from '@core/network/mergeChanges'
import type { Content } from '@service/content-validator/ContentValidatorApi'
import type { AgentProfileRepository } from './AgentProfileRepository'
import type { Id } from './ids'
import { pick } from './ProfileParts'

export function updateAgentSellerPitch(this: AgentProfileRepository, pitch: Partial<SellerPitchRecord>) {
  const send = () =>
    this.change(
      () => this.agentSellerPitchApi.updateAgentSellerPitch(pitch),
      (_, { sellerPitch }) => ({
        sellerPitch: { isSellerProfileEnabled: false, sellerProfileText: '', ...sellerPitch, ...pitch }
      })
    )
  return this.parts.sendAndVerify(send, ({ sellerPitch }) => isLooselyEqual(pick(pitch, sellerPitch ?? {}), pitch))
}

export async function checkRacistWord(
  this: AgentProfileRepository,
  key: Content['key'],
  value: string
): Promise<boolean> {
  return (await this.contentValidatorApi.checkRacistWords({ key, value })).contain
}

export function getSellerPitchCount(this: AgentProfileRepository, agentId: Id) {
  return this.agentAiProductsApi.getPitchCount(String(agentId))
}

/** Generates a pitch. Each call counts towards the agent's limit. */
export function getGeneratedPitchText(this: AgentProfileRepository, agentId: Id) {
  return this.agentAiProductsApi.generateAgentSellerPitch(String(agentId))
}
