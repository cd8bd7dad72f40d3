import type { Contact } from '@service/billing-selfserve/BillingSelfserveApi'
import { managerOf } from '@service/billing-selfserve/managerOf'
import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import {
  getAccountManagerActionAtom,
  getAccountManagerResultAtom,
  getUserDataActionAtom,
  getUserDataResultAtom,
  resetAccountManagerAtom,
  resetUserDataAtom
} from './accountManagerAtoms'

/** Returns the agent's account manager. Undefined while loading, and null if there is none. */
export function useAccountManager(): Contact | null | undefined {
  const loadUser = useSetAtom(getUserDataActionAtom)
  const loadManager = useSetAtom(getAccountManagerActionAtom)
  const resetUser = useSetAtom(resetUserDataAtom)
  const resetManager = useSetAtom(resetAccountManagerAtom)
  const user = useAtomValue(getUserDataResultAtom)
  const manager = useAtomValue(getAccountManagerResultAtom)
  const umstId = user?.status === 'success' ? user.data?.umstid : undefined

  useEffect(() => {
    loadUser()
    return () => {
      resetUser()
      resetManager()
    }
  }, [loadUser, resetUser, resetManager])
  useEffect(() => {
    if (umstId) loadManager({ umstId })
  }, [loadManager, umstId])

  if (manager?.status === 'success') return managerOf(manager.data)
  const hasNoManager =
    user?.status === 'failure' || manager?.status === 'failure' || (user?.status === 'success' && !umstId)
  return hasNoManager ? null : undefined
}
