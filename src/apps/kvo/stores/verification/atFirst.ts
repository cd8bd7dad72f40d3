import { LicenseType, VerificationStep } from '../../base/constants/agentVerification'

/** What the licence board's register says of a licence. */
export interface LpephDetails {
  verificationStatus?: string
  expired?: boolean
  salesperson_name?: string
  /** One number, or several with commas between them. */
  salesperson_phone?: string
}

/** All that a look-up and a code have shown. It is of the licence in the form, and goes with it. */
export const unproven = {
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

/** What a run of the verification begins with. */
export const atFirst = {
  verificationStep: VerificationStep.LicenseVerification as VerificationStep,
  licenseType: LicenseType.Ren as LicenseType,
  licenseNumber: '',
  renNumber: '',
  ...unproven,
  isPageViewed: {} as Record<string, boolean>,
  isOtpSent: false,
  appealResponse: null as unknown,
  fetchInfo: idle
}
