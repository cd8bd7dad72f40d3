import { sendChange } from '@core/network/sendChange'
import { type CardEvent, type ContentCard, messaging } from '@platform/vendors/messaging'
import { useState } from 'react'
import { filterContentCards } from './filterContentCards'
import { isUnread } from './isUnread'

/** Minimum time between two refreshes of the messages, in ms. */
export const MIN_REFRESH_INTERVAL = 60_000
export const MAX_RETRIES = 3

async function fetchWithRetries(attempt = 1): Promise<ContentCard[]> {
  try {
    return await messaging.fetchCards()
  } catch (error) {
    if (attempt >= MAX_RETRIES) throw error
    return fetchWithRetries(attempt + 1)
  }
}

/** Connects the notification centre with the messages of the signed-in agent. */
export function useBrazeInitializer(setContentCards: (cards: ContentCard[]) => void) {
  const [notificationBadge, setNotificationBadge] = useState<number>()
  const [operations] = useState(() => {
    let refreshedAt = 0
    /** Increases with each sign-in and sign-out, so that late responses can be ignored. */
    let sessionCount = 0

    const showCards = (cards: ContentCard[]) => {
      const shown = filterContentCards(cards)
      setContentCards(shown)
      setNotificationBadge(shown.filter(isUnread).length)
    }
    const report = (event: CardEvent) => async (id: string) => {
      const result = await sendChange({
        send: () => messaging.reportCard(id, event),
        isDone: async () => {
          const card = (await messaging.fetchCards()).find(each => each.id === id)
          return card ? card[event] === true : event === 'dismissed'
        }
      })
      if (result.outcome !== 'done') throw result.error
      setNotificationBadge(filterContentCards(messaging.cachedCards()).filter(isUnread).length)
    }
    return {
      /** Fetches the messages, unless they were fetched within the minimum interval. */
      async refreshNotifications() {
        // Compare the absolute difference, because the phone's clock may have been set back.
        if (Math.abs(Date.now() - refreshedAt) < MIN_REFRESH_INTERVAL) return
        const startedIn = sessionCount
        const cards = await fetchWithRetries()
        if (startedIn !== sessionCount) return
        showCards(cards)
        refreshedAt = Date.now()
      },
      async loadCachedCards() {
        showCards(messaging.cachedCards())
      },
      /** Clears the messages when another agent, or nobody, is signed in. */
      clearMessages() {
        sessionCount += 1
        refreshedAt = 0
        setContentCards([])
        setNotificationBadge(undefined)
      },
      onCardDismissed: report('dismissed'),
      onCardClicked: report('clicked'),
      onCardViewed: report('viewed')
    }
  })
  return { ...operations, notificationBadge, setNotificationBadge }
}
