import type { AccountManager, Contact } from '@service/billing-selfserve/BillingSelfserveApi'
import { managerOf } from '@service/billing-selfserve/managerOf'
import { useEffect, useState } from 'react'
import { getContactNumber, getCustomerCareEmail } from '../../kit/support/contacts'
import { useStore } from '../../stores/StoreProvider'

/** Loads the contact when the sheet opens: the account manager or, if there is none, customer care (unnamed). */
export function useContacts(isOpen: boolean): Contact | undefined {
  const { accountManager } = useStore()
  const [contacts, setContacts] = useState<Contact>()
  useEffect(() => {
    if (!isOpen) return
    let isCurrent = true
    const show = (found: AccountManager | null) =>
      isCurrent && setContacts(managerOf(found) ?? { mobile: getContactNumber(), email: getCustomerCareEmail() })
    // After a failure, show customer care instead.
    accountManager.fetchAccountManagerDetails().then(show, () => show(null))
    return () => {
      isCurrent = false
    }
  }, [isOpen, accountManager])
  return contacts
}
