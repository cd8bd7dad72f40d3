export interface User {
  agentId?: number | string
  /** Identifies the agent's public page, and the user who edits the agent's data. */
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
  /** Identifies the sign-in that is waiting for a code from this channel. */
  token: string
  /** Phone number or email address that the code was sent to. */
  destination?: string
}

/** The response to a sign-in that needs a code. Contains each channel by name. */
export interface MfaData {
  errors: [{ name: string } & Partial<Record<MfaMode, MfaChannel>>]
  /** When the app last requested a code for each channel, in ms since 1970. */
  sent?: Partial<Record<MfaMode, number>>
}

/** The service's names for rejected codes. */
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

/** Results of the service that sends codes to mobile numbers. */
export const OtpStatus = { Success: 'success', Error: 'error' } as const

export interface OtpResponse {
  status?: string
  otp_id?: string
  error?: string
}
