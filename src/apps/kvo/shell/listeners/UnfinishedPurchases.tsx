import { networkState } from '@platform/networkState'
import { reaction } from 'mobx'
import { useEffect } from 'react'
import { useStore } from '../../stores/StoreProvider'

/** Has packs credited that the agent has paid for before: after a start, a sign-in, and when the connection is back. */
export function UnfinishedPurchases() {
  const store = useStore()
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
