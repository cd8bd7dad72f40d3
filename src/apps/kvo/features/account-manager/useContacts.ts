import { useEffect, useState } from 'react'
import { getContactNumber, getCustomerCareEmail } from '../../kit/support/contacts'
import { useStore } from '../../stores/StoreProvider'

interface Contacts {
  /** Missing for customer care. */
  name?: string
  mobile?: string | null
  email?: string | null
}

/** Whom the agent can ask, once the sheet is open: the account manager, or customer care for those without one. */
export function useContacts(isOpen: boolean): Contacts | undefined {
  const { accountManager } = useStore()
  const [contacts, setContacts] = useState<Contacts>()
  useEffect(() => {
    if (!isOpen) return
    let isCurrent = true
    const show = (found: Contacts | null) =>
      isCurrent && setContacts(found ?? { mobile: getContactNumber(), email: getCustomerCareEmail() })
    // Whoever cannot be told the name still needs somebody to ask.
    accountManager.fetchAccountManagerDetails().then(show, () => show(null))
    return () => {
      isCurrent = false
    }
  }, [isOpen, accountManager])
  return contacts
}
