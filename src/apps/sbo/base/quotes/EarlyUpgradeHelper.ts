import { DateFormatter, type DateLike } from '../formats/DateFormatter'

const THREE_WEEKS = 21

interface Product {
  statusBreakdown?: { provisioned?: readonly unknown[] | null; available?: readonly unknown[] | null } | null
}

/** Checks when the agent's packages expire. Invalid dates count as neither expired nor about to expire. */
export const EarlyUpgradeHelper = {
  getIsPackageExpiryDateEnded: (date: DateLike): boolean => DateFormatter.remainingDays(date) < 0,

  /** Returns whether a package expires within three weeks, or has already expired. */
  getIsPackageExpiryInThreeWeeks: (date: DateLike): boolean => DateFormatter.remainingDays(date) <= THREE_WEEKS,

  /** Whether the agent has bought the next package before the current one expires. */
  getIsEarlyUpgrade: (products?: readonly Product[] | null): boolean =>
    products?.some(({ statusBreakdown }) =>
      [statusBreakdown?.provisioned, statusBreakdown?.available].some(rows => (rows?.length ?? 0) > 1)
    ) ?? false
}
