import { type Dispatch, type SetStateAction, useMemo, useState } from 'react'
import type { UserRecord } from '../../base/user/UserRecord'
import { createSharedState } from '../createSharedState'

interface SignedInUser {
  user?: UserRecord
  setUser: Dispatch<SetStateAction<UserRecord>>
}

function useSignedInUser({ initial }: { initial: UserRecord }): SignedInUser {
  const [user, setUser] = useState(initial)
  return useMemo(() => ({ user, setUser }), [user])
}

/** The signed-in agent. Undefined outside the signed-in app. */
export const [UserProvider, useUser] = createSharedState(useSignedInUser)
