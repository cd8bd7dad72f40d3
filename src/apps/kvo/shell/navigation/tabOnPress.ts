import type { Analytics } from '../../base/analytics/createAnalytics'
import { COUNTRY, Countries } from '../../base/constants/build'
import type { AppStore } from '../../stores/AppStore'

interface PressContext {
  store: AppStore
  analytics: Analytics
  /** Additional press handler, defined by the feature that the tab belongs to. */
  onPress?: (store: AppStore) => void
}

/** Returns a tab's press listener. It reloads the leads and tracks the press, without delaying the tab. */
export const tabOnPress = (name: string, { store, analytics, onPress }: PressContext) => ({
  tabPress() {
    store.getIfAvailable('leads')?.fetchLeadCount()
    if (COUNTRY !== Countries.Th) analytics.dashboardAnalytics.sendAnalytics('task_bar_click', { tab: name })
    onPress?.(store)
  }
})
