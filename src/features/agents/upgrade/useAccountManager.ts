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
  const askForUser = useSetAtom(getUserDataActionAtom)
  const askForManager = useSetAtom(getAccountManagerActionAtom)
  const forgetUser = useSetAtom(resetUserDataAtom)
  const forgetManager = useSetAtom(resetAccountManagerAtom)
  const user = useAtomValue(getUserDataResultAtom)
  const manager = useAtomValue(getAccountManagerResultAtom)
  const umstId = user?.status === 'success' ? user.data.umstid : undefined

  useEffect(() => {
    askForUser()
    return () => {
      forgetUser()
      forgetManager()
    }
  }, [askForUser, forgetUser, forgetManager])
  useEffect(() => {
    if (umstId) askForManager({ umstId })
  }, [askForManager, umstId])

  if (manager?.status === 'success') return managerOf(manager.data)
  const isUnknown =
    user?.status === 'failure' || manager?.status === 'failure' || (user?.status === 'success' && !umstId)
  return isUnknown ? null : undefined
}
