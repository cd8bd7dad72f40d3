import type { FormatMessage } from '../../base/contexts/useLocalize'
import { textIdOr } from '../../base/localization/messages'
import type { TextId } from '../../base/texts/Texts'
import { type Failure, MfaMode } from '../../stores/auth/types'

/** Number of wrong codes or passwords after which the service locks the account. */
export const MAX_LOGIN_ATTEMPTS = 5

export const attemptsLeft = (failedCount = 0): number => Math.max(MAX_LOGIN_ATTEMPTS - failedCount, 0)

const modeTexts: Record<string, TextId> = {
  [MfaMode.Email]: 'mfa.email_text',
  [MfaMode.Sms]: 'mfa.sms_text',
  [MfaMode.WhatsApp]: 'mfa.whatsapp_text'
}

export function getMfaModeText(formatMessage: FormatMessage, mode: string): string {
  const id = modeTexts[mode]
  return (id && formatMessage({ id })) || mode
}

export const maskPhoneNumber = (number: string): string => (number.length > 4 ? `****${number.slice(-4)}` : number)

/** Masks an e-mail address: "agent@example.com" becomes "a****@e****.com". */
export function maskEmail(address: string): string {
  if (!address) return ''
  const [local = '', domain] = address.split('@')
  const hidden = `${local.charAt(0)}****`
  if (!domain) return hidden
  const [host = '', ending] = domain.split('.')
  return `${hidden}@${host.charAt(0)}****${ending ? `.${ending}` : ''}`
}

export const convertToMinutesSeconds = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`

export function getVerifyMfaError(formatMessage: FormatMessage, failure: Failure): string {
  const { name, failedLoginAttemptInfo } = failure
  const attempts = attemptsLeft(failedLoginAttemptInfo?.failedCount)
  return formatMessage({ id: textIdOr(`mfa.error_message.${name}`, 'generic.server.error.title') }, { attempts })
}
