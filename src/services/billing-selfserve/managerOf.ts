import type { AccountManager, Contact } from './BillingSelfserveApi'

/** The account manager in the response, or null if there are no contact details. */
export function managerOf(answer: AccountManager | null): Contact | null {
  const manager = { ...answer, ...answer?.owner }
  return manager.mobile || manager.email ? manager : null
}
