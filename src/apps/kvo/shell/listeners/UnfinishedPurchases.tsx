import { networkState } from '@platform/networkState'
import { useAppStateUtils } from '@platform/useAppStateUtils'
import { reaction } from 'mobx'
import { useCallback, useEffect } from 'react'
import { useStore } from '../../stores/StoreProvider'

/**
 * Delivers credit packs that the agent has already paid for. Runs at the start, after a sign-in, and when the
 * connection or the agent is back.
 */
export function UnfinishedPurchases() {
  const store = useStore()
  // Agents can also pay outside the app, such as after accepting new terms. Current purchases complete themselves.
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
