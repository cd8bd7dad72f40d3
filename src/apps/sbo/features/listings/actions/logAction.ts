import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { getEventLabel } from '../../../base/analytics/getEventLabel'
import { referenceData } from '../../../base/codes/referenceData'
import type { Listing } from '../../../stores/listings/Listing'
import type { ListingAction } from './actionTable'

const { event, eventCategory, eventAction, eventLabel, eventSource } = AnalyticsString

/** The screen on which the agent acts: the list, or the overview of one listing. */
export type ActionSource = 'myListings' | 'listingDetails'

const names: Record<Exclude<ListingAction, 'cancelAutoUpgrade'>, { name: string; category: string }> = {
  upgrade: { name: event.upgrade, category: eventCategory.upgradeListing },
  reactivate: { name: event.reactivate, category: eventCategory.reactivateListing },
  readvertise: { name: event.readvertise, category: eventCategory.readvertiseListing },
  extend: { name: event.extend, category: eventCategory.extendListing },
  offline: { name: event.takeOffline, category: eventCategory.takeOfflineListing },
  delete: { name: event.delete, category: eventCategory.deleteListing },
  duplicate: { name: event.copy, category: eventCategory.copyListing },
  share: { name: event.social_share, category: eventCategory.shareListing }
}

interface ActionStep {
  source: ActionSource
  action: keyof typeof names
  step: 'intent' | 'success'
  before: Listing
  updated?: Listing
  credit?: Record<string, unknown>
}

export function logAction({ source, action, step, before, updated = before, credit }: ActionStep): void {
  const { name, category } = names[action]
  const isInList = source === 'myListings'
  const isIntentInList = isInList && step === 'intent'
  Analytics.logEvent(isIntentInList && action === 'upgrade' ? category : name, {
    eventCategory: category,
    eventAction: eventAction[step],
    // In the list, the event for duplicating a listing has the label for drafts, because the copy is always a draft.
    eventLabel: isInList && action === 'duplicate' ? eventLabel.draftListing : getEventLabel(before.status?.code),
    eventSource: eventSource[source],
    listing: isIntentInList && (action === 'duplicate' || action === 'extend') ? undefined : updated,
    credit
  })
}

/** Tracks that the bottom sheet of a card was opened. */
export const logSheet = (): void =>
  Analytics.logEvent(event.navigation, {
    eventCategory: eventCategory.navigation,
    eventAction: eventAction.otherAction,
    eventLabel: eventLabel.onlineListing,
    eventSource: eventSource.myListings
  })

const { online, draft, offline, expired } = referenceData.statusCodes
const { onlineBulkAction, draftBulkAction, offlineBulkAction, expiredBulkAction } = eventLabel
const bulkLabels: Partial<Record<number, string>> = {
  [online]: onlineBulkAction,
  [draft]: draftBulkAction,
  [offline]: offlineBulkAction,
  [expired]: expiredBulkAction
}
const getBulkEventLabel = (statusCode: number) => bulkLabels[statusCode]

/** Tracks a bulk action on listings with this status. */
export function logBulkAction(action: keyof typeof names, statusCode: number, credit?: Record<string, unknown>): void {
  const { name, category } = names[action]
  Analytics.logEvent(name, {
    eventCategory: category,
    eventAction: eventAction.success,
    eventLabel: getBulkEventLabel(statusCode),
    eventSource: eventSource.myListings,
    credit
  })
}
