/** How the licence board answers a look-up. */
export const VerificationStatus = { Verified: 'verified', Rejected: 'rejected' } as const

/** The licences of Malaysia's estate agents: the letters that their numbers begin with. */
export const LicenseType = { Ren: 'REN', Pea: 'PEA', E: 'E' } as const
export type LicenseType = (typeof LicenseType)[keyof typeof LicenseType]

/** How many digits follow the letters. */
export const LicenseTypeLengthMap: Record<LicenseType, number> = { REN: 5, PEA: 4, E: 4 }

export const VerificationStep = {
  RenVerification: 'RenVerification',
  LicenseVerification: 'LicenseVerification',
  OtpVerification: 'OtpVerification',
  Success: 'Success'
} as const
export type VerificationStep = (typeof VerificationStep)[keyof typeof VerificationStep]

/** The screens of the verification, each for the step of its name. */
export const ScreenName = {
  LicenseVerification: 'LicenseVerification',
  OtpVerification: 'OtpVerification',
  Success: 'Success'
} as const

/** What analytics calls the pages on which the verified-agent card stands. */
export const VERIFIED_AGENT_PAGE = { Dashboard: 'dashboard', ListingManagement: 'listing_management' } as const
export type VerifiedAgentPage = (typeof VERIFIED_AGENT_PAGE)[keyof typeof VERIFIED_AGENT_PAGE]
