import type { AccountManager, Contact } from './BillingSelfserveApi'

/** Returns the contact details of the account manager, or null if there are none. */
export function managerOf(response: AccountManager | null): Contact | null {
  const manager = { ...response, ...response?.owner }
  return manager.mobile || manager.email ? manager : null
}
