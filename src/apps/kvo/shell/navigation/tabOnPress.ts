import type { Analytics } from '../../base/analytics/createAnalytics'
import { COUNTRY, Countries } from '../../base/constants/build'
import type { AppStore } from '../../stores/AppStore'

interface PressContext {
  store: AppStore
  analytics: Analytics
  /** What the tab's own feature wants. */
  onPress?: (store: AppStore) => void
}

/** What a press on a tab does besides opening it. The tab waits for none of it. */
export const tabOnPress = (name: string, { store, analytics, onPress }: PressContext) => ({
  tabPress() {
    store.ifThere('leads')?.fetchLeadCount()
    if (COUNTRY !== Countries.Th) analytics.dashboardAnalytics.sendAnalytics('task_bar_click', { tab: name })
    onPress?.(store)
  }
})
