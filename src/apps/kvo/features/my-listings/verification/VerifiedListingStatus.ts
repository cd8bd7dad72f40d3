/** Verification status of a listing, as the service names it. */
export const VerifiedListingApiStatus = {
  Eligible: 'eligible',
  InEligible: 'ineligible',
  Pending: 'pending',
  Verified: 'verified',
  Approved: 'approved',
  Rejected: 'rejected',
  Removed: 'removed',
  Expired: 'expired',
  Renew: 'renew',
  ExtensionRejected: 'extension_rejected'
} as const
export type VerifiedListingApiStatus = (typeof VerifiedListingApiStatus)[keyof typeof VerifiedListingApiStatus]

/** Verification status as shown to agents. */
export const VerifiedListingStatus = {
  Eligible: 'Eligible',
  InReview: 'InReview',
  Verified: 'Verified',
  Rejected: 'Rejected',
  Expired: 'Expired',
  Removed: 'Removed',
  ExpiringSoon: 'ExpiringSoon',
  NotEligible: 'NotEligible',
  Renew: 'Renew',
  ExtensionRejected: 'ExtensionRejected'
} as const
export type VerifiedListingStatus = (typeof VerifiedListingStatus)[keyof typeof VerifiedListingStatus]

export const ApiStatusToInternalStatusMapping: Readonly<Record<VerifiedListingApiStatus, VerifiedListingStatus>> = {
  [VerifiedListingApiStatus.Eligible]: VerifiedListingStatus.Eligible,
  [VerifiedListingApiStatus.InEligible]: VerifiedListingStatus.NotEligible,
  [VerifiedListingApiStatus.Pending]: VerifiedListingStatus.InReview,
  [VerifiedListingApiStatus.Verified]: VerifiedListingStatus.Verified,
  [VerifiedListingApiStatus.Approved]: VerifiedListingStatus.Verified,
  [VerifiedListingApiStatus.Rejected]: VerifiedListingStatus.Rejected,
  [VerifiedListingApiStatus.Removed]: VerifiedListingStatus.Removed,
  [VerifiedListingApiStatus.Expired]: VerifiedListingStatus.Expired,
  [VerifiedListingApiStatus.Renew]: VerifiedListingStatus.Renew,
  [VerifiedListingApiStatus.ExtensionRejected]: VerifiedListingStatus.ExtensionRejected
}
