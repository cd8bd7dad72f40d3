/** Credits that were bought together, and run out together. */
export interface CreditEntry {
  balance: number
  /** Missing for those that stay. */
  expiryDate?: { date: string }
}

/** Prime credits have decimals, whose sum is not exact: who has 389 would not reach a slot for 389. */
export const sumOfCredits = (amounts: readonly number[]): number =>
  Math.round(amounts.reduce((sum, amount) => sum + amount, 0) * 100) / 100

/** How many credits run out first. */
export function getPurschaseBalance(entries?: readonly CreditEntry[] | null): number {
  const first = entries?.[0]?.expiryDate?.date
  if (!entries || first === undefined || entries.some(({ expiryDate }) => !expiryDate)) return 0
  return sumOfCredits(entries.flatMap(({ balance, expiryDate }) => (expiryDate?.date === first ? balance : [])))
}
