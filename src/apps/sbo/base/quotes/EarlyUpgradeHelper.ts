import { DateFormatter, type DateLike } from '../formats/DateFormatter'

const THREE_WEEKS = 21

interface Product {
  statusBreakdown?: { provisioned?: readonly unknown[] | null; available?: readonly unknown[] | null } | null
}

/** Checks when the agent's packages expire. Invalid dates are neither expired nor close. */
export const EarlyUpgradeHelper = {
  getIsPackageExpiryDateEnded: (date: DateLike): boolean => DateFormatter.remainingDays(date) < 0,

  /** Also true after the expiry date. */
  getIsPackageExpiryInThreeWeeks: (date: DateLike): boolean => DateFormatter.remainingDays(date) <= THREE_WEEKS,

  /** Whether the agent has bought the next package before the last one has expired. */
  getIsEarlyUpgrade: (products?: readonly Product[] | null): boolean =>
    products?.some(({ statusBreakdown }) =>
      [statusBreakdown?.provisioned, statusBreakdown?.available].some(rows => (rows?.length ?? 0) > 1)
    ) ?? false
}
