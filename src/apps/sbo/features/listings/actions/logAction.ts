import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { getEventLabel } from '../../../base/analytics/getEventLabel'
import type { Listing } from '../../../stores/listings/Listing'
import type { ListingAction } from './actionTable'

/** What a card has buttons for. */
export type CardAction = Extract<ListingAction, 'readvertise' | 'upgrade' | 'reactivate'>

const { event, eventCategory, eventAction, eventSource } = AnalyticsString

const names = {
  upgrade: { intent: eventCategory.upgradeListing, success: event.upgrade, category: eventCategory.upgradeListing },
  reactivate: { intent: event.reactivate, success: event.reactivate, category: eventCategory.reactivateListing },
  readvertise: { intent: event.readvertise, success: event.readvertise, category: eventCategory.readvertiseListing }
}

/** `before` is the listing as it was when the agent pressed. */
export function logAction(
  action: CardAction,
  step: 'intent' | 'success',
  before: Listing,
  answered = before,
  credit?: Record<string, unknown>
): void {
  const { category, [step]: name } = names[action]
  Analytics.logEvent(name, {
    eventCategory: category,
    eventAction: eventAction[step],
    eventLabel: getEventLabel(before.status?.code),
    eventSource: eventSource.myListings,
    listing: answered,
    credit
  })
}
