import type { AccountManager, Contact } from '@service/billing-selfserve/BillingSelfserveApi'
import { managerOf } from '@service/billing-selfserve/managerOf'
import { useEffect, useState } from 'react'
import { getContactNumber, getCustomerCareEmail } from '../../kit/support/contacts'
import { useStore } from '../../stores/StoreProvider'

/**
 * Whom the agent can ask, once the sheet is open: the account manager, or customer care, without a name, for those who
 * have none.
 */
export function useContacts(isOpen: boolean): Contact | undefined {
  const { accountManager } = useStore()
  const [contacts, setContacts] = useState<Contact>()
  useEffect(() => {
    if (!isOpen) return
    let isCurrent = true
    const show = (found: AccountManager | null) =>
      isCurrent && setContacts(managerOf(found) ?? { mobile: getContactNumber(), email: getCustomerCareEmail() })
    // Whoever cannot be told the name still needs somebody to ask.
    accountManager.fetchAccountManagerDetails().then(show, () => show(null))
    return () => {
      isCurrent = false
    }
  }, [isOpen, accountManager])
  return contacts
}
