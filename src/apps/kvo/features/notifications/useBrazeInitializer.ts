import { sendChange } from '@core/network/sendChange'
import { type CardEvent, type ContentCard, messaging } from '@platform/messaging'
import { useState } from 'react'
import { filterContentCards } from './filterContentCards'
import { isUnread } from './isUnread'

/** In ms. */
export const MIN_REFRESH_INTERVAL = 60_000
export const MAX_RETRIES = 3

async function fetchPersistently(attempt = 1): Promise<ContentCard[]> {
  try {
    return await messaging.fetchCards()
  } catch (error) {
    if (attempt >= MAX_RETRIES) throw error
    return fetchPersistently(attempt + 1)
  }
}

/** Connects the notification centre with the messages of the signed-in agent. */
export function useBrazeInitializer(setContentCards: (cards: ContentCard[]) => void) {
  const [notificationBadge, setNotificationBadge] = useState<number>()
  const [operations] = useState(() => {
    let refreshed = 0
    /** Increases with each sign-in and sign-out, so that late responses can be ignored. */
    let turn = 0

    const publish = (cards: ContentCard[]) => {
      const shown = filterContentCards(cards)
      setContentCards(shown)
      setNotificationBadge(shown.filter(isUnread).length)
    }
    const report = (event: CardEvent) => async (id: string) => {
      const settled = await sendChange({
        send: () => messaging.reportCard(id, event),
        isDone: async () => {
          const card = (await messaging.fetchCards()).find(each => each.id === id)
          return card ? card[event] === true : event === 'dismissed'
        }
      })
      if (settled.outcome !== 'done') throw settled.error
      setNotificationBadge(filterContentCards(messaging.cachedCards()).filter(isUnread).length)
    }
    return {
      /** Fetches the messages, unless that was done within the minimum interval. */
      async refreshNotifications() {
        // The phone's clock may have been set back.
        if (Math.abs(Date.now() - refreshed) < MIN_REFRESH_INTERVAL) return
        const begun = turn
        const cards = await fetchPersistently()
        if (begun !== turn) return
        publish(cards)
        refreshed = Date.now()
      },
      async loadCachedCards() {
        publish(messaging.cachedCards())
      },
      /** Clears the messages when another agent, or nobody, is signed in. */
      forget() {
        turn += 1
        refreshed = 0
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
