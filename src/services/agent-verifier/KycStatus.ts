/** An agent's progress towards the verified badge. */
export const KycStatus = {
  Active: 'active',
  KycInProgress: 'kyc_in_progress',
  KycRejected: 'kyc_rejected',
  VerificationInProgress: 'verification_in_progress',
  LicenseExpired: 'license_expired',
  Removed: 'removed',
  Pending: 'pending',
  VerificationOnHold: 'verification_on_hold',
  VerificationRejected: 'verification_rejected'
} as const
export type KycStatus = (typeof KycStatus)[keyof typeof KycStatus]
