import { settings } from '@platform/settings'
import { COUNTRY, Countries } from '../../base/constants/build'
import type { User } from './types'

export const UserRole = { Agent: 'AGENT' } as const

export const isAgent = ({ roles }: User): boolean => !!roles?.some(role => role.toUpperCase() === UserRole.Agent)

/** Why an account that the service let in may not use the app. */
export const USER_IS_NOT_AN_AGENT = 'USER_IS_NOT_AN_AGENT'
export const UNSUPPORTED_ACCOUNT_TYPE = 'UNSUPPORTED_ACCOUNT_TYPE'

export interface AccountRule {
  accountType?: string
  accountSubtype?: string
  code?: string
  description?: string
  /** 1 when the agent may list homes, or business space. */
  residential?: number
  commercial?: number
}

/** Corporate developers have the subtype "DEVELOPER" and use the app; only the code keeps an account out. */
export function isSupportedAccount({ accountType = '', accountSubtype = '', code }: AccountRule = {}): boolean {
  if (code === 'DEVELOPER') return false
  const { types, subtypes } = settings.unsupportedThaiAccounts
  return !(COUNTRY === Countries.Th && types.includes(accountType) && subtypes.includes(accountSubtype))
}
