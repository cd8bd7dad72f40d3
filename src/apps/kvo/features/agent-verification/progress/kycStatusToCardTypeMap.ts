import { KycStatus } from '@service/agent-verifier/KycStatus'
import type { CardList } from './cardModels'
import { AgentLicenseStatus, agentLicenseButtonStates, createAgentLicenseCard } from './createAgentLicenseCard'
import { createEKYCCard, ribbons } from './createEKYCCard'

type Press = () => void

export const preEKYCPendingData = (
  onPress: Press,
  isDisabled = false,
  isKycVerified = false,
  isLoading = false
): CardList => ({
  items: [
    createEKYCCard({
      kycStatus: KycStatus.Pending,
      onPressHandler: onPress,
      isDisabled,
      ribbon: isDisabled ? ribbons.full : ribbons.fillingFast,
      isKycVerified,
      isLoading
    }),
    createAgentLicenseCard({ status: AgentLicenseStatus.Pending, isKycVerified, isLoading })
  ],
  isLoading
})

/** Returns the verification cards for an agent whose identity is confirmed, with a button to verify the licence. */
function withLicense(status: AgentLicenseStatus, onPress: Press, isLoading: boolean, isKycVerified: boolean): CardList {
  const ready = agentLicenseButtonStates(onPress)[AgentLicenseStatus.Ready]
  return {
    items: [
      createEKYCCard({ kycStatus: KycStatus.Active, onPressHandler: onPress, isLoading }),
      {
        ...createAgentLicenseCard({ status, isKycVerified, onPressHandler: onPress, isLoading }),
        button: ready && { ...ready, isDisabled: false }
      }
    ],
    isLoading
  }
}

/** Returns the verification cards while the licence can't be verified yet, because another step comes first. */
const withoutLicense = (
  kycStatus: KycStatus,
  onPress: Press,
  isLoading: boolean,
  isKycVerified: boolean
): CardList => ({
  items: [
    createEKYCCard({ kycStatus, onPressHandler: onPress, isKycVerified, isLoading }),
    createAgentLicenseCard({ status: AgentLicenseStatus.Pending, isKycVerified, isLoading })
  ],
  isLoading
})

export const postEKYC = (onPress: Press, isLoading = false, isKycVerified = false): CardList =>
  withLicense(AgentLicenseStatus.Ready, onPress, isLoading, isKycVerified)

export const verificationRejected = (onPress: Press, isLoading = false, isKycVerified = false): CardList =>
  withLicense(AgentLicenseStatus.Rejected, onPress, isLoading, isKycVerified)

/**
 * Returns the verification cards during the identity check. Agents who have lost the verified badge see the same cards,
 * but can verify their licence if their identity is still confirmed.
 */
export const inProgressEKYC = (onPress: Press, isLoading = false, isKycVerified = false): CardList =>
  isKycVerified
    ? withLicense(AgentLicenseStatus.Ready, onPress, isLoading, isKycVerified)
    : withoutLicense(KycStatus.KycInProgress, onPress, isLoading, isKycVerified)

export const rejectedEKYC = (onPress: Press, isLoading = false, isKycVerified = false): CardList =>
  withoutLicense(KycStatus.KycRejected, onPress, isLoading, isKycVerified)

export const verificationOnHold = (onPress: Press, isLoading = false, isKycVerified = false): CardList =>
  withoutLicense(KycStatus.VerificationOnHold, onPress, isLoading, isKycVerified)

interface MapInputs {
  onPress: Press
  /** Whether the maximum number of verified agents has been reached for now. */
  showSlotsFull?: boolean
  isKycVerified?: boolean
  isLoading?: boolean
}

/** Returns the cards for each status of an agent. */
export function kycStatusToCardTypeMap({
  onPress,
  showSlotsFull = false,
  isKycVerified = false,
  isLoading = false
}: MapInputs): Record<KycStatus, CardList> {
  return {
    [KycStatus.KycInProgress]: inProgressEKYC(onPress, isLoading, isKycVerified),
    [KycStatus.KycRejected]: rejectedEKYC(onPress, isLoading, isKycVerified),
    [KycStatus.Active]: postEKYC(onPress, isLoading, isKycVerified),
    [KycStatus.Pending]: preEKYCPendingData(onPress, showSlotsFull, isKycVerified, isLoading),
    [KycStatus.Removed]: inProgressEKYC(onPress, isLoading, isKycVerified),
    [KycStatus.VerificationInProgress]: postEKYC(onPress, isLoading, isKycVerified),
    [KycStatus.LicenseExpired]: inProgressEKYC(onPress, isLoading, isKycVerified),
    [KycStatus.VerificationOnHold]: verificationOnHold(onPress, isLoading, isKycVerified),
    [KycStatus.VerificationRejected]: verificationRejected(onPress, isLoading, isKycVerified)
  }
}
