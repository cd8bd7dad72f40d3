import type { AccountManager, Contact } from './BillingSelfserveApi'

/** Whom the answer about an account manager names; nobody where it gives no way to reach them. */
export function managerOf(answer: AccountManager | null): Contact | null {
  const manager = { ...answer, ...answer?.owner }
  return manager.mobile || manager.email ? manager : null
}
