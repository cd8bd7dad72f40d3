import { LicenseType, VerificationStep } from '../../base/constants/agentVerification'

/** A licence in the licensing board's register. */
export interface LpephDetails {
  verificationStatus?: string
  expired?: boolean
  salesperson_name?: string
  /** One phone number, or several separated by commas. */
  salesperson_phone?: string
}

/** Initial results of the licence lookup and the code check. They are reset when the licence in the form changes. */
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
