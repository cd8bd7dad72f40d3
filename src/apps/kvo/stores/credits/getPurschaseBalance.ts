/** Credits that were bought together, and expire together. */
export interface CreditEntry {
  balance: number
  /** Missing if the credits don't expire. */
  expiryDate?: { date: string }
}

/** Rounds the sum. Prime credits have decimals, so an agent with 389 could otherwise fall short of a price of 389. */
export const sumOfCredits = (amounts: readonly number[]): number =>
  Math.round(amounts.reduce((sum, amount) => sum + amount, 0) * 100) / 100

/** Returns how many credits expire first. */
export function getPurschaseBalance(entries?: readonly CreditEntry[] | null): number {
  const first = entries?.[0]?.expiryDate?.date
  if (!entries || first === undefined || entries.some(({ expiryDate }) => !expiryDate)) return 0
  return sumOfCredits(entries.flatMap(({ balance, expiryDate }) => (expiryDate?.date === first ? balance : [])))
}
