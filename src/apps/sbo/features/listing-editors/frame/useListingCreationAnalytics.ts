import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import type { EventListing } from '../../../base/analytics/EventFields'

const { event, eventCategory, eventAction, eventLabel, eventSource } = AnalyticsString
const lastStep = eventLabel.listingCreationStep4

/** What both editors report of the agent's way through their steps. */
export function useListingCreationAnalytics(listing?: EventListing | null) {
  const log = (name: string, action: string, label: string) =>
    Analytics.logEvent(name, {
      eventCategory: eventCategory.createListing,
      eventAction: action,
      eventLabel: label,
      eventSource: eventSource.createListing,
      listing
    })
  return {
    logSaveContinueAnalytics: (label: string) => log(event.createNext, eventAction.saveContinue, label),
    logExitIntentAnalytics: (label: string) => log(event.createExit, eventAction.exitIntentViaX, label),
    logExitViaDiscardAnalytics: (label: string) => log(event.createExit, eventAction.exitViaDiscard, label),
    logExitViaSaveDraftAnalytics: (label: string) => log(event.createExit, eventAction.exitViaSaveDraft, label),
    logBackAnalytics: (label: string) => log(event.createBack, eventAction.back, label),
    /** Gets the screen's name of the chosen step. */
    logReviewStepAction: (screen: string) =>
      Analytics.logEvent(event.navigation, {
        eventCategory: eventCategory.navigation,
        eventAction: eventAction.createListing,
        eventLabel: screen,
        eventSource: eventSource.createListing,
        listing
      }),
    logStep4PublishIntentAnalytics: () => log(event.createPublish, eventAction.publishIntent, lastStep),
    logStep4PublishSuccessAnalytics: () => log(event.createPublishSuccess, eventAction.publishSuccess, lastStep),
    logStep4SuccessAutoUpgradeAnalytics: () =>
      listing && AnalyticsTracks.createListingAutoUpgradeSuccessTrack({ gaEventLabel: lastStep, listing }),
    logStep4PublishFailedAnalytics: () => log(event.createPublishFail, eventAction.publishFail, lastStep),
    /** The agent leaves the last step, or goes on to publish. */
    logStep4SaveAndContinueAnalytics: (isLeaving: boolean, label: string = lastStep) =>
      log(event.createExit, isLeaving ? eventAction.exitViaExit : eventAction.continueToPublish, label)
  }
}
