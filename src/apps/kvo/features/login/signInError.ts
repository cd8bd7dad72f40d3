import type { FormatMessage } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'
import { UNSUPPORTED_ACCOUNT_TYPE, USER_IS_NOT_AN_AGENT } from '../../stores/auth/accounts'
import { INVALID_CREDENTIAL } from '../../stores/auth/answers'
import { type Failure, MfaOauthErrorType } from '../../stores/auth/types'
import { attemptsLeft } from './mfaTexts'

/** An error message, and the part of the form beside which it is shown. */
export interface SignInError {
  place: 'username' | 'password' | 'button'
  text: string
}

const accountErrors: Record<string, TextId> = {
  ACCOUNT_LOCKOUT: 'login.account_locked',
  [USER_IS_NOT_AN_AGENT]: 'login.not_an_agent',
  [UNSUPPORTED_ACCOUNT_TYPE]: 'login.unsupported_account_type'
}

/** Returns the message for a failed sign-in. Without `failure`, the service didn't respond. */
export function signInError(formatMessage: FormatMessage, failure?: Failure): SignInError {
  if (!failure) return { place: 'button', text: formatMessage({ id: 'login.no_answer' }) }

  const { name, message, failedLoginAttemptInfo } = failure
  const attempts = attemptsLeft(failedLoginAttemptInfo?.failedCount)
  const accountError = accountErrors[attempts === 0 ? 'ACCOUNT_LOCKOUT' : name]
  if (accountError) return { place: 'username', text: formatMessage({ id: accountError }) }

  if (name === INVALID_CREDENTIAL || name === MfaOauthErrorType.InvalidGrant) {
    const warning = attempts < 3 ? ` ${formatMessage({ id: 'login.attempts_left' }, { attempts })}` : ''
    return { place: 'password', text: formatMessage({ id: 'login.wrong_password' }) + warning }
  }
  if (name === MfaOauthErrorType.RateLimit) {
    return { place: 'button', text: formatMessage({ id: 'login.too_many_tries' }) }
  }
  if (name === MfaOauthErrorType.OtpExpired) {
    return { place: 'button', text: formatMessage({ id: 'login.sign_in_again' }) }
  }
  return { place: 'button', text: message || formatMessage({ id: 'generic.server.error.title' }) }
}
