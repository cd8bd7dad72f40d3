import { networkState } from '@platform/networkState'
import { useAppStateUtils } from '@platform/useAppStateUtils'
import { reaction } from 'mobx'
import { useCallback, useEffect } from 'react'
import { useStore } from '../../stores/StoreProvider'

/** Has packs credited that the agent has paid for before: after a start, a sign-in, and when the connection or the agent is back. */
export function UnfinishedPurchases() {
  const store = useStore()
  // Some pay outside the app, such as after accepting new terms. What is being bought now tells of itself.
  useAppStateUtils(
    useCallback(() => {
      if (store.auth.isLoggedIn && !store.inAppPurchase.isBuying) void store.inAppPurchase.deliverUnfinished()
    }, [store])
  )
  useEffect(() => {
    let stop = () => {}
    const end = reaction(
      () => store.auth.data?.user.agentId,
      agentId => {
        stop()
        stop = agentId
          ? networkState.observe(({ isConnected }) => {
              if (isConnected) void store.inAppPurchase.deliverUnfinished()
            })
          : () => {}
      },
      { fireImmediately: true }
    )
    return () => {
      end()
      stop()
    }
  }, [store])
  return null
}
