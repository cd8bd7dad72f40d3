import { settings } from '@platform/settings'
import { COUNTRY, Countries } from '../../base/constants/build'
import type { User } from './types'

export const UserRole = { Agent: 'AGENT' } as const

export const isAgent = ({ roles }: User): boolean => !!roles?.some(role => role.toUpperCase() === UserRole.Agent)

/** Why an account that the service has accepted can't use the app. */
export const USER_IS_NOT_AN_AGENT = 'USER_IS_NOT_AN_AGENT'
export const UNSUPPORTED_ACCOUNT_TYPE = 'UNSUPPORTED_ACCOUNT_TYPE'

export interface AccountRule {
  accountType?: string
  accountSubtype?: string
  code?: string
  description?: string
  /** 1 if the agent may list residential property. `commercial` works the same way. */
  residential?: number
  commercial?: number
}

/** Only the code "DEVELOPER" excludes an account. Corporate developers have it as a subtype, and may use the app. */
export function isSupportedAccount({ accountType = '', accountSubtype = '', code }: AccountRule = {}): boolean {
  if (code === 'DEVELOPER') return false
  const { types, subtypes } = settings.unsupportedThaiAccounts
  return !(COUNTRY === Countries.Th && types.includes(accountType) && subtypes.includes(accountSubtype))
}
