import type { TextId } from '../../../base/texts/Texts'
import type { ButtonState, CardModel, StageBadge } from './cardModels'

export const AgentLicenseStatus = { Pending: 'pending', Ready: 'ready', Rejected: 'rejected' } as const
export type AgentLicenseStatus = (typeof AgentLicenseStatus)[keyof typeof AgentLicenseStatus]

const descriptions: Record<AgentLicenseStatus, TextId> = {
  pending: 'agent_license.pending.description',
  ready: 'agent_license.ready.description',
  rejected: 'agent_license.rejected.description'
}

const badges: Partial<Record<AgentLicenseStatus, StageBadge>> = {
  rejected: { text: 'agent_license.rejected.badge', color: 'red' }
}

/** Returns the button for each status of the licence. While the licence can't be verified yet, there is no button. */
export const agentLicenseButtonStates = (onPress: () => void): Record<AgentLicenseStatus, ButtonState | undefined> => ({
  pending: undefined,
  ready: { label: 'agent_license.ready.button', onPress },
  rejected: { label: 'agent_license.ready.button', onPress }
})

interface LicenseCardInputs {
  status: AgentLicenseStatus
  isKycVerified?: boolean
  onPressHandler?: () => void
  isLoading?: boolean
}

/** Returns the card for the agent's licence, which comes after the identity check. */
export function createAgentLicenseCard({
  status,
  isKycVerified = false,
  onPressHandler,
  isLoading = false
}: LicenseCardInputs): CardModel {
  const isUnderReview = status === AgentLicenseStatus.Pending && isKycVerified
  const button = onPressHandler && agentLicenseButtonStates(onPressHandler)[status]
  return {
    id: `agent-license-${status}-card`,
    titleInfo: 'agent_license.title',
    description: isUnderReview ? 'agent_license.on_hold.description' : descriptions[status],
    applicationStatus: badges[status],
    button: button && { ...button, isDisabled: !isKycVerified },
    isActive: isKycVerified,
    isLoading
  }
}
