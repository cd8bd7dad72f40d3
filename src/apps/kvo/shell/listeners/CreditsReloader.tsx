import { useReturnToApp } from '@platform/app/useReturnToApp'
import { useCallback } from 'react'
import { useStore } from '../../stores/StoreProvider'

/** Reloads the credits when the agent returns to the app, because credits are also bought and spent outside it. */
export function CreditsReloader() {
  const store = useStore()
  useReturnToApp(
    useCallback(() => {
      const { auth, balanceCredit, payments } = store
      const isKnown = balanceCredit.data !== undefined || balanceCredit.prime !== null
      if (auth.isLoggedIn && isKnown) void payments.reloadCredits()
    }, [store])
  )
  return null
}
