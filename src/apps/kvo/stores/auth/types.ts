export interface User {
  agentId?: number | string
  /** The agent's user ID. Used in the URL of the agent's public page, and to log who has changed data. */
  userId?: number | string
  umstid?: string
  username?: string
  email?: string
  firstName?: string
  lastName?: string
  fullName?: string
  roles?: string[]
}

/** The response to a sign-in. */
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

/** Channels through which an agent can receive a code. */
export const MfaMode = { Sms: 'sms', Email: 'email', WhatsApp: 'whatsapp' } as const
export type MfaMode = (typeof MfaMode)[keyof typeof MfaMode]

interface MfaChannel {
  /** Identifies the sign-in attempt that is waiting for a code from this channel. */
  token: string
  /** Phone number or email address that the code was sent to. */
  destination?: string
}

/** Response to a sign-in that requires MFA. `errors[0]` has a field for each channel that can send the code. */
export interface MfaData {
  errors: [{ name: string } & Partial<Record<MfaMode, MfaChannel>>]
  /** When the app last requested a code for each channel, in ms since 1970. */
  sent?: Partial<Record<MfaMode, number>>
}

/** Names of the errors that the service returns for a rejected code. */
export const MfaOauthErrorType = {
  OtpExpired: 'OTP_EXPIRED',
  InvalidGrant: 'INVALID_GRANT',
  RateLimit: 'RATE_LIMIT',
  AccountLockout: 'ACCOUNT_LOCKOUT'
} as const

/** Why an operation failed: the service's error, or one of the app's own. */
export interface Failure {
  name: string
  message?: string
  failedLoginAttemptInfo?: { failedCount?: number }
}

/** Results of the service that sends OTPs to mobile numbers. */
export const OtpStatus = { Success: 'success', Error: 'error' } as const

export interface OtpResponse {
  status?: string
  otp_id?: string
  error?: string
}
