import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import type { TextKey, useTexts } from '../../texts/useTexts'
import { formatNumberWithCommas } from './formatNumberWithCommas'

/** Text keys for the names of the credits. */
export const creditKeys = {
  [CurrencyTypeCode.AdCredit]: 'ad_credits',
  [CurrencyTypeCode.UniversalCredit]: 'universal_credits'
} as const satisfies Record<CurrencyTypeCode, TextKey>

export type CreditKey = (typeof creditKeys)[CurrencyTypeCode]

const single = { ad_credits: 'ad_credit', universal_credits: 'universal_credit' } as const

/** Returns the text key for the credits' name, in the singular or the plural. */
export const creditLabelKey = (key: CreditKey, amount: number): TextKey => (amount === 1 ? single[key] : key)

/** Formats an amount like "1,200 Ad Credits". */
export const creditText = (t: ReturnType<typeof useTexts>, amount: number, key: CreditKey): string =>
  `${formatNumberWithCommas(amount)} ${t(creditLabelKey(key, amount))}`
