import { useAnalytics } from '../../base/hooks/useAnalytics'
import { useStore } from '../../stores/StoreProvider'

/**
 * Returns a function that reports to analytics which tool was opened, with the number of unread market-watch updates.
 */
export function useToolsEvent() {
  const store = useStore()
  const { toolsAnalytics } = useAnalytics()
  return function sendToolsEntryPointClickedEvent(entrypoint: string): void {
    const unread = store.getIfAvailable('marketWatchService')?.totalUnreadNotificationsCount
    toolsAnalytics.sendAnalytics('tools_entrypoint_clicked', {
      entrypoint,
      new_launch: 'no',
      new_updates: unread && unread > 0 ? 'yes' : 'no',
      no_of_mw_updates: unread && unread > 99 ? '99+' : unread
    })
  }
}
