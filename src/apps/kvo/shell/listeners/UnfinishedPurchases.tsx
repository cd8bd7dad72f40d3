import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import { networkState } from '@platform/network/networkState'
import { reaction } from 'mobx'
import { useCallback, useEffect } from 'react'
import { useStore } from '../../stores/StoreProvider'

/**
 * Delivers credit packs that the agent has paid for, but not received. Runs at the start, after a sign-in, when the
 * connection is back, and when the agent returns to the app.
 */
export function UnfinishedPurchases() {
  const store = useStore()
  // Check when the agent returns to the app, since purchases can be paid outside it, for example after accepting new
  // terms. Skip this during a purchase, which adds its credits itself.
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
