import { backportUpsellProductsSyncSubject } from '@core/host-bridge/hostBridge'
import { useListingsNews } from '@core/host-bridge/useListingsNews'
import { networkState } from '@platform/networkState'
import { useFocusEffect } from '@react-navigation/native'
import type { ProductEligibility } from '@service/bff/BffApi'
import { reaction } from 'mobx'
import { useCallback, useEffect, useRef, useState } from 'react'
import { AppState } from 'react-native'
import type { AppStore } from '../../stores/AppStore'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

/** The dashboard shows the newest leads, and how many are unread. Nothing until they were counted. */
function countOfLeads(store: AppStore): string | undefined {
  const leads = store.ifAwake('leads')
  return leads?.isCounted ? `${leads.unreadLeadCount} of ${leads.totalLeads}` : undefined
}

/** Keeps the dashboard up to date while the home screen is there, and gives what pulling down does. */
export function useDashboard() {
  const store = useStore()
  const { dashboard, netinfo } = store
  const [isRefreshing, setRefreshing] = useState(false)

  useEffect(() => {
    dashboard.isDashboardMounted = true
    void dashboard.fetchOnce()
    const load = () => void dashboard.fetch()
    const returns = AppState.addEventListener('change', state => state === 'active' && load())
    const stopNetwork = networkState.observe(({ isConnected }) => {
      // The snackbar's button loads it again.
      if (isConnected === false) netinfo.pendingRetries.set('dashboard', load)
    })
    const products = backportUpsellProductsSyncSubject.subscribe(offered => {
      change(store.upsellService, { productInfo: offered as ProductEligibility[] })
      load()
    })
    return () => {
      dashboard.isDashboardMounted = false
      returns.remove()
      stopNetwork()
      products.unsubscribe()
    }
  }, [dashboard, netinfo, store])

  useListingsNews(() => void dashboard.fetch())
  // Other screens change the counts, too: those changes wait until the agent is back.
  const counted = useRef<string>(undefined)
  useFocusEffect(
    useCallback(
      () =>
        reaction(
          () => countOfLeads(store),
          count => {
            const hasChanged = counted.current !== undefined && count !== undefined && count !== counted.current
            counted.current = count
            if (hasChanged) void dashboard.fetch()
          },
          { fireImmediately: true }
        ),
      [dashboard, store]
    )
  )

  const refresh = async () => {
    setRefreshing(true)
    await dashboard.fetch()
    setRefreshing(false)
  }
  return { isRefreshing, refresh }
}
