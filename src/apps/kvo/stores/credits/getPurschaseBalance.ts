/** Credits that were bought together, and run out together. */
export interface CreditEntry {
  balance: number
  /** Missing for those that stay. */
  expiryDate?: { date: string }
}

/** How many credits run out first. */
export function getPurschaseBalance(entries?: readonly CreditEntry[] | null): number {
  const first = entries?.[0]?.expiryDate?.date
  if (!entries || first === undefined || entries.some(({ expiryDate }) => !expiryDate)) return 0
  return entries.reduce((sum, { balance, expiryDate }) => sum + (expiryDate?.date === first ? balance : 0), 0)
}
