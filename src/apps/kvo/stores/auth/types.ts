export interface User {
  agentId?: number | string
  /** Names the agent's public page, and whoever changes the agent's record. */
  userId?: number | string
  umstid?: string
  username?: string
  email?: string
  firstName?: string
  lastName?: string
  fullName?: string
  roles?: string[]
}

/** The service's answer to a sign-in. */
export interface SignIn {
  accessToken: string
  refreshToken: string
  accessTokenExpiresAt?: string
  refreshTokenExpiresAt?: string
  user: User
}

export interface Credentials {
  username: string
  password: string
  grant_type: 'password'
  scope?: string
}

/** The channels on which a code can reach the agent. */
export const MfaMode = { Sms: 'sms', Email: 'email', WhatsApp: 'whatsapp' } as const
export type MfaMode = (typeof MfaMode)[keyof typeof MfaMode]

interface MfaChannel {
  /** Names the sign-in that waits for a code on this channel. */
  token: string
  /** The number or address that the code was sent to. */
  destination?: string
}

/** The answer to a sign-in that needs a code; each channel stands under its name. */
export interface MfaData {
  errors: [{ name: string } & Partial<Record<MfaMode, MfaChannel>>]
  /** When the app last had a code sent on each channel, in milliseconds since 1970. */
  sent?: Partial<Record<MfaMode, number>>
}

/** The names that the service gives to refused codes. */
export const MfaOauthErrorType = {
  OtpExpired: 'OTP_EXPIRED',
  InvalidGrant: 'INVALID_GRANT',
  RateLimit: 'RATE_LIMIT',
  AccountLockout: 'ACCOUNT_LOCKOUT'
} as const

/** Why an operation failed: the service's words, or the app's own name for it. */
export interface Failure {
  name: string
  message?: string
  failedLoginAttemptInfo?: { failedCount?: number }
}

/** The outcomes of the service that sends codes to mobile numbers. */
export const OtpStatus = { Success: 'success', Error: 'error' } as const

export interface OtpAnswer {
  status?: string
  otp_id?: string
  error?: string
}
