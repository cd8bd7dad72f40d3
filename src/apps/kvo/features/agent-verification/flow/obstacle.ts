import { KycStatus } from '@service/agent-verifier/KycStatus'
import { LicenseType, VerificationStatus } from '../../../base/constants/agentVerification'
import type { TextId } from '../../../base/texts/Texts'
import type { AgentVerification } from '../../../stores/verification/AgentVerification'

export type Obstacle = 'mismatch' | 'undecided' | 'expired' | 'byHand' | 'removed' | 'noNumber'

export const obstacleTexts: Record<Obstacle, { title: TextId; body?: TextId }> = {
  mismatch: {
    title: 'agent_verification_modal.warning.mismatch',
    body: 'agent_verification_modal.warning.mismatch.appeal'
  },
  expired: {
    title: 'agent_verification_modal.warning.expired',
    body: 'agent_verification_modal.warning.expired.appeal'
  },
  undecided: { title: 'agent_verification_modal.warning.undecided' },
  byHand: { title: 'agent_verification_modal.warning.by_hand' },
  removed: { title: 'agent_verification_modal.warning.removed' },
  noNumber: { title: 'agent_verification_modal.warning.no_number' }
}

const rejectedStatuses: readonly unknown[] = [VerificationStatus.Rejected, 'mismatch']

/** Returns why the licence that was found can't be verified with a code. Undefined if it can. */
export function obstacleOf(verification: AgentVerification): Obstacle | undefined {
  const { lpephDetails, isLicenseVerified, licenseType, mobileNumber, kycData } = verification
  if (!lpephDetails) return undefined
  if (!isLicenseVerified) return rejectedStatuses.includes(lpephDetails.verificationStatus) ? 'mismatch' : 'undecided'
  if (lpephDetails.expired) return 'expired'
  if (licenseType !== LicenseType.Ren) return 'byHand'
  if (kycData?.status === KycStatus.Removed) return 'removed'
  return mobileNumber ? undefined : 'noNumber'
}
