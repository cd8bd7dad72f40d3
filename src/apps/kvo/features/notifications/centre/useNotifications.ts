import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useCallback, useEffect, useState } from 'react'
import { NotificationAnalyticsActions } from '../../../base/analytics/eventNames'
import { useBraze } from '../../../base/contexts/useBraze'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import { logFailure } from '../../../base/logging/logFailure'
import { isUnread } from '../isUnread'

type InputMethod = 'swipe' | 'sheet'

/** Returns the agent's notifications and their actions. The actions never throw, but show failures to the agent. */
export function useNotifications() {
  const { contentCards, refreshCards, loadCachedCards, ...braze } = useBraze()
  const { notificationCenterAnalytics } = useAnalytics()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')

  const load = useCallback(async () => {
    setState('loading')
    try {
      await refreshCards()
      setState('loaded')
    } catch (error) {
      logFailure('Error while refreshing the notifications', error)
      await loadCachedCards()
      setState('failed')
    }
  }, [refreshCards, loadCachedCards])
  useEffect(() => void load(), [load])

  const report = async (change: Promise<void>) => {
    try {
      await change
    } catch (error) {
      logFailure('Error while reporting a notification', error)
      snackbar.show({ message: formatMessage({ id: 'notifications.not_saved' }) })
    }
  }
  const send = (event: string, id: string, method: InputMethod) => {
    const card = contentCards.find(each => each.id === id)
    const is_read = !!card && !isUnread(card)
    notificationCenterAnalytics.sendAnalytics(event, { notification_id: id, is_read, app_action_type: method })
  }
  const markAsRead = useEffectEvent((id: string, method: InputMethod) => {
    send(NotificationAnalyticsActions.CardMarkedRead, id, method)
    return report(braze.handleCardViewed(id))
  })
  const remove = useEffectEvent((id: string, method: InputMethod) => {
    send(NotificationAnalyticsActions.CardDelete, id, method)
    return report(braze.handleDismissCard(id))
  })
  // Only log failed reports of opened or clicked messages, because the agent is already opening something else.
  const reportOpened = useEffectEvent((id: string) => {
    braze.handleCardViewed(id).catch(error => logFailure('Error while reporting a notification', error))
  })
  const reportClicked = useEffectEvent((id: string) => {
    braze.handleCardClicked(id).catch(error => logFailure('Error while reporting a notification', error))
  })
  return { contentCards, state, load, markAsRead, remove, reportOpened, reportClicked }
}
