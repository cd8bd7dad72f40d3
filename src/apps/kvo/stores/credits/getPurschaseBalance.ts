/** Credits that were bought together, and expire together. */
export interface CreditEntry {
  balance: number
  /** Missing if the credits don't expire. */
  expiryDate?: { date: string }
}

/**
 * Adds and rounds amounts of credits. Prime credits have decimals: without rounding, a balance of 389 could fall short
 * of a price of 389.
 */
export const sumOfCredits = (amounts: readonly number[]): number =>
  Math.round(amounts.reduce((sum, amount) => sum + amount, 0) * 100) / 100

/** Returns the number of credits with the earliest expiry date. */
export function getPurschaseBalance(entries?: readonly CreditEntry[] | null): number {
  const first = entries?.[0]?.expiryDate?.date
  if (!entries || first === undefined || entries.some(({ expiryDate }) => !expiryDate)) return 0
  return sumOfCredits(entries.flatMap(({ balance, expiryDate }) => (expiryDate?.date === first ? balance : [])))
}
