import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import type { CreditSummary } from '@service/wrapper-listings/ListingsApi'
import type { Marketplace } from '@service/wrapper-listings/Marketplace'
import { atom } from 'jotai'
import { creditSummaryResultAtom } from '../../flow/accountAtoms'
import { unifiedAdProductAppEnabledAtom } from '../../flow/routeAtoms'

export interface CreditBalance {
  /** False until the balances have loaded. Until then, no balance counts as too small. */
  isResolved: boolean
  data: NonNullable<CreditSummary['data']>
}

const unresolved: CreditBalance = { isResolved: false, data: [] }

export const creditBalanceAtom = atom((get): CreditBalance => {
  const summary = get(creditSummaryResultAtom)
  if (!get(unifiedAdProductAppEnabledAtom) || summary.status !== 'success') return unresolved
  return { isResolved: true, data: summary.data?.data ?? [] }
})

export function getCreditBalanceRemaining(
  { isResolved, data }: CreditBalance,
  currency: CurrencyTypeCode,
  brand?: Marketplace
): number | undefined {
  if (!isResolved) return undefined
  // Ignore the marketplace of universal credits, because they have a single balance for both marketplaces.
  const isOfBrand = (entry: CreditBalance['data'][number]) =>
    currency === CurrencyTypeCode.UniversalCredit || entry.brand === brand
  return data.find(entry => entry.currencyTypeCode === currency && isOfBrand(entry))?.remaining
}

export function hasInsufficientBalance(
  balance: CreditBalance,
  currency: CurrencyTypeCode,
  cost: number,
  brand?: Marketplace
): boolean {
  return balance.isResolved && (getCreditBalanceRemaining(balance, currency, brand) ?? -1) < cost
}
