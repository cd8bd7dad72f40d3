// Account types and subscription packages of agents.

export const AgentAccountType = { Normal: 'NORMAL', Corporate: 'CORPORATE' } as const

export const AgentAccountSubType = { Developer: 'DEVELOPER' } as const

export const Packages = {
  BUSINESS: 'BUSINESS',
  CORP: 'CORP',
  CORP1: 'CORP1',
  CORP2: 'CORP2',
  DEV: 'DEV',
  DEV1: 'DEV1',
  DEV2: 'DEV2',
  DEVELOPER: 'DEVELOPER',
  PLATINUM: 'PLATINUM',
  PREMIER: 'PREMIER',
  PLATINUM_P: 'PLATINUM_P',
  GOLD: 'GOLD',
  GOLD_P: 'GOLD_P',
  WELCOME: 'WELCOME'
} as const

/** Codes of the newer subscription packages. The service returns them as `accountRule.code`. */
export const AccountRuleCode = {
  Core: 'CORE23',
  Pro: 'PRO23',
  Max: 'MAX23',
  DuoPlus: 'DUOPLUS23',
  MaxPlus: 'MAXPLUS',
  CorePlus: 'COREPLUS'
} as const
export type AccountRuleCode = (typeof AccountRuleCode)[keyof typeof AccountRuleCode]

export const validateAccountRuleCode = (code: string | null | undefined): code is AccountRuleCode =>
  Object.values<unknown>(AccountRuleCode).includes(code)
