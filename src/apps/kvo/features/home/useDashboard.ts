import { backportUpsellProductsSyncSubject } from '@core/host-bridge/hostBridge'
import { useListingsChanged } from '@core/host-bridge/useListingsChanged'
import { useReturnToApp } from '@platform/app/useReturnToApp'
import { networkState } from '@platform/network/networkState'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import type { ProductEligibility } from '@service/bff/BffApi'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useChangesSinceLastVisit } from '../../kit/hooks/useChangesSinceLastVisit'
import { useLeadsChanged } from '../../kit/hooks/useLeadsChanged'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

/** Keeps the dashboard up to date while the home screen is open. Returns the state and handler of pull-to-refresh. */
export function useDashboard() {
  const store = useStore()
  const { balanceCredit, dashboard, netinfo } = store
  const navigation = useNavigation()
  const [isRefreshing, setRefreshing] = useState(false)

  useEffect(() => {
    dashboard.isDashboardMounted = true
    void dashboard.fetchOnce()
    const load = () => void dashboard.fetch()
    const stopNetwork = networkState.observe(({ isConnected }) => {
      // Let the retry button of the offline snackbar reload the dashboard.
      if (isConnected === false) netinfo.pendingRetries.set('dashboard', load)
    })
    const products = backportUpsellProductsSyncSubject.subscribe(eligibility => {
      change(store.upsellService, { productInfo: eligibility as ProductEligibility[] })
      load()
    })
    return () => {
      dashboard.isDashboardMounted = false
      stopNetwork()
      products.unsubscribe()
    }
  }, [dashboard, netinfo, store])

  /** Whether the agent has left the app since the last load. */
  const isOutdated = useRef(false)
  const reloadIfOutdated = useCallback(() => {
    if (!isOutdated.current || !navigation.isFocused()) return
    isOutdated.current = false
    void dashboard.fetch()
  }, [dashboard, navigation])
  useReturnToApp(
    useCallback(() => {
      isOutdated.current = true
      reloadIfOutdated()
    }, [reloadIfOutdated])
  )
  useFocusEffect(reloadIfOutdated)

  useListingsChanged(() => void dashboard.fetch())
  useLeadsChanged(() => void dashboard.fetch())
  useChangesSinceLastVisit(
    // Also reload when the balance arrives: the agent may have bought credits since the dashboard was loaded.
    () => [balanceCredit.data, dashboard.paymentPageVisits].join(),
    () => void dashboard.fetch()
  )

  const refresh = async () => {
    setRefreshing(true)
    await Promise.all([dashboard.fetch(), store.agentVerification.fetchAgentKyc()])
    setRefreshing(false)
  }
  return { isRefreshing, refresh }
}
