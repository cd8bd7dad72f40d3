import { LicenseType } from '../../../base/constants/agentVerification'
import type { TextId } from '../../../base/texts/Texts'
import type { AgentVerification } from '../../../stores/verification/AgentVerification'

export type Obstacle = 'mismatch' | 'expired' | 'byHand'

export const obstacleTexts: Record<Obstacle, { title: TextId; body?: TextId }> = {
  mismatch: {
    title: 'agent_verification_modal.warning.mismatch',
    body: 'agent_verification_modal.warning.mismatch.appeal'
  },
  expired: {
    title: 'agent_verification_modal.warning.expired',
    body: 'agent_verification_modal.warning.expired.appeal'
  },
  byHand: { title: 'agent_verification_modal.warning.by_hand' }
}

/** Why the licence that was found cannot be proven by a code. */
export function obstacleOf({ lpephDetails, isLicenseVerified, licenseType }: AgentVerification): Obstacle | undefined {
  if (!lpephDetails) return undefined
  if (!isLicenseVerified) return 'mismatch'
  if (lpephDetails.expired) return 'expired'
  return licenseType === LicenseType.Ren ? undefined : 'byHand'
}
