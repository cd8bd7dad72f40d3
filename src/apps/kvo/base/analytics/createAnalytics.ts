import type { MediaClass } from '../constants/media'
import { MEDIA_ANALYTICS_ACTIONS } from './eventNames'

/** The functions of the analytics context that send events. */
export interface EventSender {
  sendEvent(category: string, action: string, properties?: object, label?: string): void
  sendPageView(screen: string): void
}

/** Creates the functions that send each area's events. Careful: their arguments don't all have the same order. */
export function createAnalytics({ sendEvent, sendPageView }: EventSender) {
  const area = (category: string) => ({
    sendAnalytics: (event: string, properties?: object, label?: string) => sendEvent(category, event, properties, label)
  })
  const upload = (stage: 'ATTEMPTED' | 'SUCCESS' | 'FAILURE') => (mediaClass: MediaClass, properties?: object) => {
    const event = MEDIA_ANALYTICS_ACTIONS[stage][mediaClass]
    if (event) sendEvent('manage_listings', event, properties)
  }

  return {
    initiateSession: () => sendEvent('session', 'initiate_session'),
    pageViewAnalytics: { sendPageView: (screen: string) => sendPageView(screen) },

    dashboardAnalytics: area('dashboard'),
    listingRankAnalytics: area('listing_rank'),
    othersAnalytics: area('others'),
    marketWatchAnalytics: area('market_watch'),
    notificationCenterAnalytics: area('notification_centre'),
    toolsAnalytics: area('tools'),
    profileActionsAnalytics: { sendAnalytics: (event: string) => sendEvent('profile', event) },

    leadManagementAnalytics: {
      sendAnalytics: (event: string, properties?: object, category = 'event') => sendEvent(category, event, properties)
    },
    agentFeedbackAnalytics: {
      sendAnalytics: (event: string, properties: object, category: string) => sendEvent(category, event, properties)
    },
    feedbackAnalytics: {
      sendAnalytics: (properties: object, event: string) => sendEvent('feedback', event, properties)
    },
    sellWithMeOnboardingAnalytics: {
      sendAnalytics: (properties: { agentId?: string | number }) =>
        sendEvent('sell_with_me', 'sell_with_me_onboarding', properties)
    },

    manageListingsAnalytics: {
      ...area('manage_listings'),
      sendListingActivationEvent: (listingId: string | number) =>
        sendEvent('manage_listings', 'Listing Activated', { listingId }),
      sendUploadAttemptedEvent: upload('ATTEMPTED'),
      sendUploadSuccessFulEvent: upload('SUCCESS'),
      sendUploadFailureEvent: upload('FAILURE')
    },
    adproductAnalytics: {
      sendAnalytics: (category: string, action: string, properties?: object, label?: string) =>
        sendEvent(category, action, properties, label)
    },
    zephraProAnalytics: {
      sendAnalytics: (properties: object, label: string) => sendEvent('zephra_pro', label, properties, label)
    },
    aiVideoAnalytics: {
      sendAnalytics: (properties: object, event: string) => sendEvent('ai_video', event, properties)
    },
    invalidLocationAnalytics: {
      sendAnalytics: ({ action }: { action: string }) => sendEvent('invalid_location', action)
    }
  }
}

export type Analytics = ReturnType<typeof createAnalytics>
