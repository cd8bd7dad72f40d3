import type { AccountManager, Contact } from '@service/billing-selfserve/BillingSelfserveApi'
import { managerOf } from '@service/billing-selfserve/managerOf'
import { useEffect, useState } from 'react'
import { getContactNumber, getCustomerCareEmail } from '../../kit/support/contacts'
import { useStore } from '../../stores/StoreProvider'

/**
 * Loads the account manager's contact details when the bottom sheet opens. Without an account manager, returns customer
 * care's phone number and e-mail address, without a name.
 */
export function useContacts(isOpen: boolean): Contact | undefined {
  const { accountManager } = useStore()
  const [contacts, setContacts] = useState<Contact>()
  useEffect(() => {
    if (!isOpen) return
    let isCurrent = true
    const show = (manager: AccountManager | null) =>
      isCurrent && setContacts(managerOf(manager) ?? { mobile: getContactNumber(), email: getCustomerCareEmail() })
    // After a failure, show customer care instead.
    accountManager.fetchAccountManagerDetails().then(show, () => show(null))
    return () => {
      isCurrent = false
    }
  }, [isOpen, accountManager])
  return contacts
}
