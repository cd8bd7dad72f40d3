/** Results of a licence check. */
export const VerificationStatus = { Verified: 'verified', Rejected: 'rejected' } as const

/** Licence types of Malaysian estate agents. Their licence numbers begin with these letters. */
export const LicenseType = { Ren: 'REN', Pea: 'PEA', E: 'E' } as const
export type LicenseType = (typeof LicenseType)[keyof typeof LicenseType]

/** Number of digits that follow the letters in a licence number. */
export const LicenseTypeLengthMap: Record<LicenseType, number> = { REN: 5, PEA: 4, E: 4 }

export const VerificationStep = {
  RenVerification: 'RenVerification',
  LicenseVerification: 'LicenseVerification',
  OtpVerification: 'OtpVerification',
  Success: 'Success'
} as const
export type VerificationStep = (typeof VerificationStep)[keyof typeof VerificationStep]

/** Screens of the verification, each named after its step. */
export const ScreenName = {
  LicenseVerification: 'LicenseVerification',
  OtpVerification: 'OtpVerification',
  Success: 'Success'
} as const

/** Analytics names of the pages with the verified-agent card. */
export const VERIFIED_AGENT_PAGE = { Dashboard: 'dashboard', ListingManagement: 'listing_management' } as const
export type VerifiedAgentPage = (typeof VERIFIED_AGENT_PAGE)[keyof typeof VERIFIED_AGENT_PAGE]
