/*
 * Supplies the notification screen with its records, loading state and actions. Cards start from
 * the cache and then arrive through observeCards, while refresh triggers a fetch and records
 * whether it worked. The cards are filtered, reported as viewed while the screen is focused, and
 * turned into records with the presses made since mounting merged in.
 */
import { messaging } from '@platform/vendors/messaging'
import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { BrazeUtils, CONTENT_CARD_TYPES } from '../../base/cards/BrazeUtils'
import { CrashReporter } from '../../base/services/CrashReporter'
import { useFeatureToggle } from '../../stores/flags/useFeatureToggle'
import { openNotification } from './openNotification'
import { type NotificationRecord, toNotification } from './toNotification'

/** Loads the notifications, and reports visible ones as viewed. Otherwise, the tab's badge would keep counting them. */
export function useNotifications() {
  // A flag that hasn't loaded counts as off, so the filter is told to disable specialist cards
  // until the value is exactly true.
  const disableSpecialist = useFeatureToggle().featureFlag?.specialistPackage !== true
  const isFocused = useIsFocused()
  const [cards, setCards] = useState(messaging.cachedCards)
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const [pressed, setPressed] = useState<readonly string[]>([])
  const reported = useRef(new Set<string>())

  const refresh = useCallback(async () => {
    setState('loading')
    await messaging.fetchCards().then(
      () => setState('loaded'),
      () => setState('failed')
    )
  }, [])
  // React calls the returned value as cleanup, so observeCards has to return its unsubscribe
  // function.
  useEffect(() => messaging.observeCards(setCards), [])
  useEffect(() => {
    if (isFocused) void refresh()
  }, [isFocused, refresh])

  const shown = useMemo(
    () => BrazeUtils.filterContentCards({ cards, types: [CONTENT_CARD_TYPES.general], disableSpecialist }),
    [cards, disableSpecialist]
  )
  useEffect(() => {
    if (!isFocused) return
    const ids = BrazeUtils.getUnreadContentCards(shown)
      .map(({ id }) => id)
      .filter(id => !reported.current.has(id))
    // Marked before the request, so that another run of this effect in the meantime doesn't report
    // the same cards twice.
    for (const id of ids) reported.current.add(id)
    // If the request fails, report these notifications again when the agent next opens the screen.
    messaging.reportCards(ids, 'viewed').catch(() => ids.forEach(id => void reported.current.delete(id)))
  }, [isFocused, shown])

  const press = (notification: NotificationRecord) => {
    const { id } = notification
    messaging.reportCard(id, 'clicked').catch(error => CrashReporter.reportHandledException(error))
    // Removes the dot at once: with pressed holding 'a', card 'a' counts as clicked even while its
    // own flag is still false.
    setPressed(before => [...before, id])
    void openNotification(notification)
  }
  const notifications = shown.map(card => {
    const notification = toNotification(card)
    return { ...notification, clicked: notification.clicked || pressed.includes(card.id) }
  })
  return { notifications, state, refresh, press }
}
