import { useReturnToApp } from '@platform/app/useReturnToApp'
import { networkState } from '@platform/network/networkState'
import { reaction } from 'mobx'
import { useCallback, useEffect, useRef } from 'react'
import { FRESHNESS } from '../../base/constants/common'
import { reloadEntitlements } from '../../stores/reloadEntitlements'
import { useStore } from '../../stores/StoreProvider'

/**
 * Loads the agent's feature flags at the start, after a sign-in, when the connection is back, and when the agent
 * returns to the app.
 */
export function Features() {
  const store = useStore()
  const { auth, features, profile } = store
  const reloadedAt = useRef(Number.NEGATIVE_INFINITY)
  useReturnToApp(
    useCallback(async () => {
      const now = Date.now()
      if (Math.abs(now - reloadedAt.current) < FRESHNESS) return
      reloadedAt.current = now
      if (!(await reloadEntitlements(store))) reloadedAt.current = Number.NEGATIVE_INFINITY
    }, [store])
  )
  useEffect(() => {
    let stop = () => {}
    const end = reaction(
      () => auth.data?.user.agentId,
      agentId => {
        stop()
        // Mark the flags as loading, because the current ones belong to the previous agent.
        features.onLoading()
        let wasOffline = false
        stop = networkState.observe(({ isConnected }) => {
          if (!isConnected) wasOffline = true
          if (!isConnected || !agentId) return
          void features.fetchFeatures()
          // The profile, the rewards and the entitlements are missing after an offline start.
          if (!profile.isUpToDate && !profile.isLoading) void profile.fetchProfile({ agentId })
          if (wasOffline && !profile.rewardsData) void profile.fetchRewards()
          if (wasOffline && !store.entitlementEngine.fetchInfo.fetched) void store.entitlementEngine.refresh()
        })
      },
      { fireImmediately: true }
    )
    return () => {
      end()
      stop()
    }
  }, [auth, features, profile, store])
  return null
}
