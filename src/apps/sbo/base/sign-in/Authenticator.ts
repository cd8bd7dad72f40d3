import { type Environment, type OAuthConfiguration, serviceAddress, settings } from '@platform/build/settings'
import { readJson } from '@platform/network/readBody'

/** Tokens by the name of the cookie that carries them. */
export interface TokenMap {
  auth_at: string
  auth_rt: string
  auth_idt: string
}

/** Thrown if a request to the accounts service fails. `code` is the reason. */
export class AuthenticatorError extends Error {
  override name = 'AuthenticatorError'

  constructor(readonly code: string) {
    super(code)
  }
}

const environments: Record<OAuthConfiguration['environment'], Environment> = {
  PROD: 'production',
  STG: 'staging',
  DEV: 'integration'
}
const timeout = 30_000

interface ServiceError {
  name?: string
  message?: string
}
interface AuthResponse {
  status: number
  accessToken?: string
  refreshToken?: string
  idToken?: string | null
  success?: boolean
  error?: ServiceError
  errors?: ServiceError[]
}

/**
 * Returns the error code of a refused sign-in. The service has no documented code for wrong passwords, so a 400 or 401
 * without a code or message is treated as a wrong password.
 */
function errorCodeOf({ error, errors, status }: AuthResponse): string {
  const { name = 'UNKNOWN', message } = error ?? errors?.[0] ?? {}
  const isUnexplained = name === 'UNKNOWN' && !message && [400, 401].includes(status)
  return isUnexplained || name === 'INVALID_GRANT' ? 'INVALID_CREDENTIAL' : name
}

/** Signs agents in through the accounts service. */
export function createAuthenticator() {
  let configuration: OAuthConfiguration | undefined

  async function post(service: string, path: string, form: Record<string, string>): Promise<AuthResponse> {
    if (!configuration) throw new AuthenticatorError('ERR_NOT_INITIALIZED')
    const { clientId, clientSecret, environment } = configuration
    const abort = new AbortController()
    const timer = setTimeout(() => abort.abort(), timeout)
    try {
      const address = serviceAddress(service, { environment: environments[environment], market: 'sembrio' })
      const response = await fetch(`${address}/${path}`, {
        method: 'POST',
        headers: {
          'Content-Type': 'application/x-www-form-urlencoded',
          'X-CLIENTID': clientId,
          'X-CLIENTSECRET': clientSecret
        },
        body: new URLSearchParams(form).toString(),
        signal: abort.signal
      })
      // Errors of an overloaded or broken service say nothing about the credentials.
      if (response.status >= 500 || [408, 429].includes(response.status)) throw new Error(response.statusText)
      return { ...(await readJson(response)), status: response.status }
    } catch {
      throw new AuthenticatorError('ERR_NETWORK')
    } finally {
      clearTimeout(timer)
    }
  }

  const notSupported = () => Promise.reject(new AuthenticatorError('ERR_NOT_SUPPORTED'))

  return {
    async initialize(newConfiguration: OAuthConfiguration): Promise<void> {
      configuration = newConfiguration
    },

    async emailLogin(email: string, password: string): Promise<TokenMap> {
      const { signInScope: scope } = settings
      const form = { scope, grant_type: 'password', username: email, password }
      const response = await post('authentication', 'v1/jwt/login', form)
      const { accessToken, refreshToken, idToken } = response
      if (accessToken && refreshToken) {
        return { auth_at: accessToken, auth_rt: refreshToken, auth_idt: idToken ?? accessToken }
      }
      throw new AuthenticatorError(`ERR_${errorCodeOf(response)}`)
    },

    async resetPassword(email: string): Promise<void> {
      const { success } = await post('sf2', 'v1/users/resetpassword', { email, region: 'my', locale: 'en' })
      if (!success) throw new AuthenticatorError('ERR_USER_NOT_FOUND')
    },

    // Not implemented: no screen calls these, and the service's API for them is unknown.
    socialLogin: notSupported,
    otpLogin: notSupported,
    signUp: notSupported,
    verifyEmail: notSupported,
    updatePassword: notSupported,
    verifyResetPasswordToken: notSupported,
    verifyUserExist: notSupported,
    deleteAccount: notSupported,
    generateOTP: notSupported,
    setPassword: notSupported,
    verifyOTP: notSupported
  }
}

export type Authenticator = ReturnType<typeof createAuthenticator>
