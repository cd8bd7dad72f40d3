import { LicenseType, VerificationStep } from '../../base/constants/agentVerification'

/** A licence in the board's register. */
export interface LpephDetails {
  verificationStatus?: string
  expired?: boolean
  salesperson_name?: string
  /** One number, or several separated by commas. */
  salesperson_phone?: string
}

/** Results of the lookup and the code. They belong to the licence in the form, and are reset with it. */
export const unverifiedLicence = {
  lpephDetails: null as LpephDetails | null,
  isLicenseVerified: false,
  mobileNumber: '',
  maskMobileNumber: '',
  otpId: '',
  otpSentAt: 0,
  isOtpVerified: false,
  unansweredCode: '',
  error: ''
}

interface FetchInfo {
  isLoading: boolean
  isAppealLoading: boolean
  error: unknown
}

export const idle: FetchInfo = { isLoading: false, isAppealLoading: false, error: null }

/** Initial state of the verification. */
export const initialVerification = {
  verificationStep: VerificationStep.LicenseVerification as VerificationStep,
  licenseType: LicenseType.Ren as LicenseType,
  licenseNumber: '',
  renNumber: '',
  ...unverifiedLicence,
  isPageViewed: {} as Record<string, boolean>,
  isOtpSent: false,
  appealResponse: null as unknown,
  fetchInfo: idle
}
