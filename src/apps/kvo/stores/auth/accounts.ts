import { settings } from '@platform/build/settings'
import { COUNTRY, Countries } from '../../base/constants/build'
import type { User } from './types'

export const UserRole = { Agent: 'AGENT' } as const

export const isAgent = ({ roles }: User): boolean => !!roles?.some(role => role.toUpperCase() === UserRole.Agent)

/** Error codes for accounts that can sign in, but can't use the app. */
export const USER_IS_NOT_AN_AGENT = 'USER_IS_NOT_AN_AGENT'
export const UNSUPPORTED_ACCOUNT_TYPE = 'UNSUPPORTED_ACCOUNT_TYPE'

export interface AccountRule {
  accountType?: string
  accountSubtype?: string
  code?: string
  description?: string
  /** `residential` and `commercial` are 1 if the agent may list that kind of property. */
  residential?: number
  commercial?: number
}

/**
 * Returns whether the app supports the account. Property developers aren't supported. Identify them by `code`: some
 * corporate accounts, which are supported, also have the subtype "DEVELOPER".
 */
export function isSupportedAccount({ accountType = '', accountSubtype = '', code }: AccountRule = {}): boolean {
  if (code === 'DEVELOPER') return false
  const { types, subtypes } = settings.unsupportedThaiAccounts
  return !(COUNTRY === Countries.Th && types.includes(accountType) && subtypes.includes(accountSubtype))
}
