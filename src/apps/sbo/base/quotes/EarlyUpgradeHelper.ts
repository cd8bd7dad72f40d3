import { DateFormatter, type DateLike } from '../formats/DateFormatter'

const THREE_WEEKS = 21

interface Product {
  statusBreakdown?: { provisioned?: readonly unknown[] | null; available?: readonly unknown[] | null } | null
}

/** When the agent's packages end. A date that cannot be read is neither near nor over. */
export const EarlyUpgradeHelper = {
  getIsPackageExpiryDateEnded: (date: DateLike): boolean => DateFormatter.remainingDays(date) < 0,

  /** Also once it is over. */
  getIsPackageExpiryInThreeWeeks: (date: DateLike): boolean => DateFormatter.remainingDays(date) <= THREE_WEEKS,

  /** The agent has bought the next package before the last one was over. */
  getIsEarlyUpgrade: (products?: readonly Product[] | null): boolean =>
    products?.some(({ statusBreakdown }) =>
      [statusBreakdown?.provisioned, statusBreakdown?.available].some(rows => (rows?.length ?? 0) > 1)
    ) ?? false
}
