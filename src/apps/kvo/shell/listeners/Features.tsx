import { networkState } from '@platform/networkState'
import { useReturnToApp } from '@platform/useReturnToApp'
import { reaction } from 'mobx'
import { useCallback, useEffect, useRef } from 'react'
import { FRESHNESS } from '../../base/constants/common'
import { readRights } from '../../stores/readRights'
import { useStore } from '../../stores/StoreProvider'

/** Fetches the agent's feature flags after a sign-in, at the start, and when the connection or the agent is back. */
export function Features() {
  const store = useStore()
  const { auth, features, profile } = store
  const readAt = useRef(Number.NEGATIVE_INFINITY)
  useReturnToApp(
    useCallback(async () => {
      const now = Date.now()
      if (Math.abs(now - readAt.current) < FRESHNESS) return
      readAt.current = now
      if (!(await readRights(store))) readAt.current = Number.NEGATIVE_INFINITY
    }, [store])
  )
  useEffect(() => {
    let stop = () => {}
    const end = reaction(
      () => auth.data?.user.agentId,
      agentId => {
        stop()
        // What is known is about the agent before.
        features.onLoading()
        let wasOffline = false
        stop = networkState.observe(({ isConnected }) => {
          if (!isConnected) wasOffline = true
          if (!isConnected || !agentId) return
          void features.fetchFeatures()
          // A start without a connection leaves these out.
          if (!profile.isUpToDate && !profile.isLoading) void profile.fetchProfile({ agentId })
          if (wasOffline && !profile.rewardsData) void profile.fetchRewards()
        })
      },
      { fireImmediately: true }
    )
    return () => {
      end()
      stop()
    }
  }, [auth, features, profile])
  return null
}
