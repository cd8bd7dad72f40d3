import { KycStatus } from '@service/agent-verifier/KycStatus'
import type { TextId } from '../../../base/texts/Texts'
import type { ButtonState, CardModel, Ribbon, StageBadge } from './cardModels'

type ByStatus<T> = Record<KycStatus, T>

/** Returns a value for each verification status. Every status after the identity check gets the value `confirmed`. */
const byStatus = <T>(pending: T, inProgress: T, rejected: T, confirmed: T): ByStatus<T> => ({
  [KycStatus.Pending]: pending,
  [KycStatus.KycInProgress]: inProgress,
  [KycStatus.KycRejected]: rejected,
  [KycStatus.VerificationInProgress]: confirmed,
  [KycStatus.VerificationOnHold]: confirmed,
  [KycStatus.VerificationRejected]: confirmed,
  [KycStatus.Active]: confirmed,
  [KycStatus.LicenseExpired]: confirmed,
  [KycStatus.Removed]: confirmed
})

const titles = byStatus<TextId>('ekyc.title', 'ekyc.title', 'ekyc.title', 'ekyc.title')
const descriptions = byStatus<TextId>(
  'ekyc.pending.description',
  'ekyc.in_progress.description',
  'ekyc.rejected.description',
  'ekyc.confirmed.description'
)
const highlights = byStatus<TextId | undefined>(
  'ekyc.pending.highlight',
  'ekyc.in_progress.highlight',
  'ekyc.rejected.highlight',
  undefined
)
const badges = byStatus<StageBadge>(
  { text: 'ekyc.pending.badge', color: 'neutral' },
  { text: 'ekyc.in_progress.badge', color: 'orange' },
  { text: 'ekyc.rejected.badge', color: 'red' },
  { text: 'ekyc.confirmed.badge', color: 'green' }
)

export const getEKYCButtonStates = (onPress: () => void): ByStatus<ButtonState | undefined> =>
  byStatus<ButtonState | undefined>(
    { label: 'ekyc.pending.button', onPress },
    { label: 'ekyc.in_progress.button', onPress },
    { label: 'ekyc.rejected.button', onPress },
    undefined
  )

export const ribbons = {
  fillingFast: { text: 'ekyc.ribbon.limited', color: 'warning' },
  full: { text: 'ekyc.ribbon.full', color: 'neutral' }
} as const satisfies Record<string, Ribbon>

interface EKYCCardInputs {
  kycStatus: KycStatus
  onPressHandler: () => void
  isDisabled?: boolean
  ribbon?: Ribbon
  isKycVerified?: boolean
  isLoading?: boolean
}

/** Returns the card for the agent's identity check. */
export function createEKYCCard({
  kycStatus,
  onPressHandler,
  isDisabled = false,
  ribbon,
  isKycVerified = false,
  isLoading = false
}: EKYCCardInputs): CardModel {
  const button = getEKYCButtonStates(isDisabled ? () => {} : onPressHandler)[kycStatus]
  return {
    id: `ekyc-${kycStatus.toLowerCase()}-card`,
    titleInfo: titles[kycStatus],
    description: descriptions[kycStatus],
    highlight: highlights[kycStatus],
    applicationStatus: badges[kycStatus],
    button: button && { ...button, isDisabled },
    isActive: !isKycVerified,
    isLoading,
    tooltip: 'ekyc.tooltip',
    ...(ribbon && { ribbon })
  }
}
