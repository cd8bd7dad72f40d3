import type { Analytics } from '../../base/analytics/createAnalytics'
import { COUNTRY, Countries } from '../../base/constants/build'
import type { AppStore } from '../../stores/AppStore'

interface PressContext {
  store: AppStore
  analytics: Analytics
  /** Press handler of the tab's own feature. */
  onPress?: (store: AppStore) => void
}

/** Returns what a press on a tab does besides opening the tab. Nothing here delays that. */
export const tabOnPress = (name: string, { store, analytics, onPress }: PressContext) => ({
  tabPress() {
    store.getIfAvailable('leads')?.fetchLeadCount()
    if (COUNTRY !== Countries.Th) analytics.dashboardAnalytics.sendAnalytics('task_bar_click', { tab: name })
    onPress?.(store)
  }
})
