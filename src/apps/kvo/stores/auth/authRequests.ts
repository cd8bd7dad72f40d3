import { installationId } from '@platform/app/installation'
import { settings } from '@platform/build/settings'
import { authUrl, bffUrl, kvoSf2BaseUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NetworkService, type RequestOptions } from '../../base/network/NetworkService'
import { getClientId, getHeader } from './clientHeaders'
import type { Credentials, MfaData, OtpResponse, SignIn, User } from './types'

const scope = settings.signInScope

/** ID for retrying a sign-in that failed because there was no connection. */
export const LOGIN_RETRY = 'login'

const post = <T>(locale: string, path: string, data: object, options?: RequestOptions) =>
  NetworkService.post<T>(path, { data }, { isAuth: true, headers: getHeader(locale), ...options })

/** How long a code sent to a mobile number is valid, in seconds. */
export const MOBILE_CODE_LIFETIME = 300

export const authRequests = {
  login: (locale: string, credentials: Credentials, sendAgain: () => void) =>
    post<SignIn | MfaData>(
      locale,
      '/jwt/login',
      { scope, ...credentials },
      { retry: { id: LOGIN_RETRY, request: sendAgain, type: 'SNACKBAR' } }
    ),

  verifyCode: (locale: string, token: string | undefined, otp: string) =>
    post<SignIn>(locale, '/mfa/verify', { token, otp, grant_type: 'mfa_login', scope }),

  resendCode: (locale: string, token: string | undefined) =>
    post(
      locale,
      `/mfa/resend?client_id=${encodeURIComponent(getClientId(locale))}&locale=${locale}`,
      { token },
      { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } }
    ),

  refreshTokens: (locale: string, refreshToken: string) =>
    post<Partial<SignIn>>(locale, '/jwt/refresh-token', { grant_type: 'refresh_token', refresh_token: refreshToken }),

  user: (locale: string) =>
    NetworkService.get<User>('/users/me', null, { headers: getHeader(locale) }, bffUrl(locale), ''),

  resetPassword: (locale: string, email: string) =>
    NetworkService.post<{ success?: boolean }>(
      '/users/resetpassword',
      { data: { email, region: COUNTRY, locale } },
      { headers: getHeader(locale) },
      kvoSf2BaseUrl(locale),
      'v1'
    ),

  sendMobileCode: (locale: string, recipient: string) =>
    NetworkService.rawClient.post<OtpResponse>(`${authUrl(locale)}/otp/generate`, {
      recipient,
      id: installationId(),
      otpOptions: { length: 6, isNumeric: true, ttl: MOBILE_CODE_LIFETIME }
    }),

  verifyMobileCode: (locale: string, otp: string, otp_id: string) =>
    NetworkService.rawClient.post<OtpResponse>(`${authUrl(locale)}/otp/verify`, { otp_id, otp })
}
