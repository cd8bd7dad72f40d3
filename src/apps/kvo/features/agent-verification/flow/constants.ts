import { LicenseType } from '../../../base/constants/agentVerification'

export const OTP_LENGTH = 6
export const RESEND_TIMER_SECONDS = 60

/** Official names of the licence types, the same in every language. */
export const licenseTypes = [
  { id: LicenseType.Ren, title: 'REN (Real Estate Negotiator)' },
  { id: LicenseType.E, title: 'VEV (Registered Estate Agent)' },
  { id: LicenseType.Pea, title: 'PEA (Probationary Estate Agent)' }
] as const
