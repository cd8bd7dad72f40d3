import { PerformanceMonitor } from '@platform/app/performanceTraces'
import { startMetrics } from '@platform/app/startMetrics'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { LOGIN_STACK, MAIN_MODALS } from '../../base/constants/screenNames'
import { closeSignedInScreens } from '../../base/navigation/closeSignedInScreens'
import type { RouteName } from '../../base/navigation/Routes'
import { createScreenStack } from '../../kit/navigation/createScreenStack'
import { useStore } from '../../stores/StoreProvider'
import { rootScreens } from './rootScreens'
import { useCloseOverlays } from './useCloseOverlays'

const Stack = createScreenStack(() => rootScreens.get())

/** Name of the performance trace from the loading of the app's scripts to its first screen. */
const firstScreen = 'kvo_first_screen'
void PerformanceMonitor.startTrace(firstScreen)

/** All screens of the app. */
export function AppStack() {
  const { auth, appState } = useStore()
  const [initialRouteName] = useState<RouteName>(() => (auth.isLoggedIn ? MAIN_MODALS : LOGIN_STACK))
  const closeOverlays = useCloseOverlays()

  const closeAll = useEffectEvent(() => {
    closeSignedInScreens()
    closeOverlays()
  })
  useEffect(
    () =>
      reaction(
        () => auth.isLoggedIn,
        isLoggedIn => isLoggedIn || closeAll()
      ),
    [auth]
  )
  useEffect(() => {
    if (appState.wasMetricsSubmitted) return
    appState.submitMetrics()
    void PerformanceMonitor.stopTrace(firstScreen).then(time => startMetrics.addMetric(firstScreen, time))
  }, [appState])

  return <Stack initialRouteName={initialRouteName} />
}
