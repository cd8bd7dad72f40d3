import type { KycStatus } from '@service/agent-verifier/KycStatus'

/** Types of the card, one for each status of an agent. */
export const VerifiedAgentCardType = {
  PreEkyc: 'preEkyc',
  InProgress: 'inProgress',
  PostEkyc: 'postEkyc',
  PostVerification: 'postVerification',
  BadgeRemoved: 'badgeRemoved',
  LicenseExpired: 'licenseExpired',
  EkycRejected: 'ekycRejected',
  VerificationOnHold: 'verificationOnHold',
  VerificationRejected: 'verificationRejected'
} as const
export type VerifiedAgentCardType = (typeof VerifiedAgentCardType)[keyof typeof VerifiedAgentCardType]

export const VerifiedAgentCardSize = { Small: 'small', Large: 'large' } as const
export type VerifiedAgentCardSize = (typeof VerifiedAgentCardSize)[keyof typeof VerifiedAgentCardSize]

const KycBannerCta = {
  KnowMore: 'KnowMore',
  ProceedToeKyc: 'ProceedToeKYC',
  TryAgain: 'TryAgain',
  VerifyNow: 'VerifyNow',
  ReActivate: 'Reactivate',
  Appeal: 'Appeal',
  None: ''
} as const
export type KycBannerCta = (typeof KycBannerCta)[keyof typeof KycBannerCta]

export const kycStatusToCardTypeMap: Record<KycStatus, VerifiedAgentCardType> = {
  active: VerifiedAgentCardType.PostVerification,
  kyc_in_progress: VerifiedAgentCardType.InProgress,
  kyc_rejected: VerifiedAgentCardType.EkycRejected,
  verification_in_progress: VerifiedAgentCardType.PostEkyc,
  license_expired: VerifiedAgentCardType.LicenseExpired,
  removed: VerifiedAgentCardType.BadgeRemoved,
  pending: VerifiedAgentCardType.PreEkyc,
  verification_on_hold: VerifiedAgentCardType.VerificationOnHold,
  verification_rejected: VerifiedAgentCardType.VerificationRejected
}

/** Next step of the verification, by the agent's status. */
export const KycStatusToBannerCTA: Record<KycStatus, KycBannerCta> = {
  active: KycBannerCta.None,
  kyc_in_progress: KycBannerCta.ProceedToeKyc,
  kyc_rejected: KycBannerCta.TryAgain,
  verification_in_progress: KycBannerCta.VerifyNow,
  license_expired: KycBannerCta.ReActivate,
  removed: KycBannerCta.Appeal,
  pending: KycBannerCta.KnowMore,
  verification_on_hold: KycBannerCta.None,
  verification_rejected: KycBannerCta.None
}

/** Ranges for the number of agents who can still be verified. */
export const VerifiedAgentSlots = {
  MoreThan300Slots: 'more_than_300_slots',
  Between100And300Slots: 'between_100_300_slots',
  LessThan100Slots: 'less_than_100_slots',
  SlotsFull: 'slots_full'
} as const
export type VerifiedAgentSlots = (typeof VerifiedAgentSlots)[keyof typeof VerifiedAgentSlots]

/** Minimum number of agents who can still be verified, by range. The first range whose minimum is reached applies. */
export const slotsToFooterTextMap: readonly { min: number; value: VerifiedAgentSlots }[] = [
  { min: 300, value: VerifiedAgentSlots.MoreThan300Slots },
  { min: 100, value: VerifiedAgentSlots.Between100And300Slots },
  { min: 1, value: VerifiedAgentSlots.LessThan100Slots }
]

export const slotsOf = (remaining: number): VerifiedAgentSlots =>
  slotsToFooterTextMap.find(({ min }) => min <= remaining)?.value ?? VerifiedAgentSlots.SlotsFull
