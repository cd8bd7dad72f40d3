import { CurrencyTypeCode } from '../dorvelle-api/adProductCodes'

export const CreditSummaryCurrencyTypeCode = CurrencyTypeCode
export type CreditSummaryCurrencyTypeCode = CurrencyTypeCode
