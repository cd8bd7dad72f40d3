import { backportUpsellProductsSyncSubject } from '@core/host-bridge/hostBridge'
import { useListingsNews } from '@core/host-bridge/useListingsNews'
import { networkState } from '@platform/networkState'
import type { ProductEligibility } from '@service/bff/BffApi'
import { useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { useLeadsNews } from '../../kit/hooks/useLeadsNews'
import { useNewsOf } from '../../kit/hooks/useNewsOf'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

/** Keeps the dashboard up to date while the home screen is there, and gives what pulling down does. */
export function useDashboard() {
  const store = useStore()
  const { balanceCredit, dashboard, netinfo } = store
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
  useLeadsNews(() => void dashboard.fetch())
  useNewsOf(
    // What is read for the first time may have been bought just before.
    () => [balanceCredit.data, dashboard.visitsToPay].join(),
    () => void dashboard.fetch()
  )

  const refresh = async () => {
    setRefreshing(true)
    await Promise.all([dashboard.fetch(), store.agentVerification.fetchAgentKyc()])
    setRefreshing(false)
  }
  return { isRefreshing, refresh }
}
