import { EarlyUpgradeHelper } from '../../../base/quotes/EarlyUpgradeHelper'
import type { CreditType, Inventory, PackageCredits } from '../../../stores/credits/Inventory'

type Inventories = readonly Inventory[] | null | undefined

const itemsOf = (inventories: Inventories) => inventories?.[0]?.provisionedBy?.[0]?.provisioned

/** Returns the balance of each type of credits. */
export function getBalance(inventories: Inventories) {
  const items = itemsOf(inventories)
  if (!items?.length) return null
  const balanceOf = (kind: CreditType) => items.find(({ type }) => type === kind)?.statuses?.available
  return {
    listingBalance: balanceOf('listing'),
    adBalance: balanceOf('adcredit'),
    featureBalance: balanceOf('credit'),
    universalBalance: balanceOf('universalcredit')
  }
}

/**
 * Returns the credit packages that haven't expired, by type of credits. Adds empty packages, so that every type has the
 * same expiry dates.
 */
export function getSubscribedPackagesData(inventories: Inventories) {
  const items = itemsOf(inventories)
  if (!items?.length) return null
  const rowsOf = (kind: CreditType) => items.find(({ type }) => type === kind)?.statusBreakdown?.available ?? []
  const kinds = ['listing', 'adcredit', 'credit', 'universalcredit'] as const
  const dates = [...new Set(kinds.flatMap(rowsOf).map(({ expiryDate }) => expiryDate))]
  const completed = (kind: CreditType): PackageCredits[] => {
    const own = rowsOf(kind)
    const missing = dates.filter(date => !own.some(({ expiryDate }) => expiryDate === date))
    return [...own, ...missing.map(expiryDate => ({ expiryDate, isCarryOver: false, total: 0 }))]
      .filter(({ expiryDate }) => !EarlyUpgradeHelper.getIsPackageExpiryDateEnded(expiryDate))
      .sort((one, other) => (one.expiryDate ?? '').localeCompare(other.expiryDate ?? ''))
  }
  return {
    listingPackagesData: completed('listing'),
    adPackagesData: completed('adcredit'),
    featurePackagesData: completed('credit'),
    universalPackagesData: completed('universalcredit')
  }
}

/**
 * Returns the credit packages to list, or none if there is only one. With `isMerged`, combines packages that expire on
 * the same date, and returns only the two that expire next.
 */
export function processSubscribedPackagesData(
  packages: readonly PackageCredits[] | undefined,
  isMerged: boolean
): readonly PackageCredits[] | undefined {
  if (!packages) return isMerged ? [] : undefined
  if (!isMerged) return packages.length < 2 ? [] : packages
  const byDate = new Map<string | null | undefined, PackageCredits>()
  for (const each of packages) {
    const known = byDate.get(each.expiryDate)
    byDate.set(each.expiryDate, known ? { ...known, total: (known.total ?? 0) + (each.total ?? 0) } : each)
  }
  return byDate.size < 2 ? [] : [...byDate.values()].slice(0, 2)
}
