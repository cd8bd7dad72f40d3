/*
 * Plugs the ratings into the app: texts, a list screen, three modal screens, page view names and
 * the links that lead to the list. The screens are loaded on demand, and the `Routes` declaration
 * gives their parameters types. Links take one of two ways: a page link runs `openRatings`, which
 * sets the filter in the store and then opens the list, while a link to the screen itself passes
 * on `entrySource`. Both ways depend on `isRatingAvailable`.
 */
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import {
  AGENT_RATING_ONBOARDING,
  AGENT_RATING_REVIEW,
  AGENT_RATING_REVIEW_DETAIL,
  AGENT_RATING_REVIEW_MESSAGE
} from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { mainHeaderOptions, slideUpHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import { arrDetailNavigationOption } from '../../kit/header-options/mainModals'
import { isRatingAvailable } from '../../kit/links/availability'
import type { LinkParameters } from '../../kit/links/LinkParameters'
import { openURL } from '../../kit/links/openURL'
import { first } from '../../kit/links/parseQuery'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import root from '../../stores/AppStore'
import type { Review } from '../../stores/ratings/Review'
import type { MessageType } from './review/MessageType'
import { en } from './texts/en'
import { th } from './texts/th'

type RatingTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends RatingTexts {}
}

declare module '../../base/navigation/Routes' {
  interface Routes {
    [AGENT_RATING_REVIEW]: { entrySource?: string; additionalParams?: LinkParameters } | undefined
    /** `review`: the review from the list. The screen shows the latest version in the store. */
    [AGENT_RATING_REVIEW_DETAIL]: { review: Review }
    [AGENT_RATING_REVIEW_MESSAGE]: { reviewId: string; messageType: MessageType }
    [AGENT_RATING_ONBOARDING]: undefined
  }
}

const List = lazyComponent(async () => (await import('./list/AgentRatingReviewScreen')).AgentRatingReviewScreen)
const Detail = lazyComponent(
  async () => (await import('./review/AgentRatingReviewDetailScreen')).AgentRatingReviewDetailScreen
)
const Message = lazyComponent(
  async () => (await import('./review/AgentRatingReviewMessageScreen')).AgentRatingReviewMessageScreen
)
const Onboarding = lazyComponent(
  async () => (await import('./onboarding/RatingOnboardingScreen')).RatingOnboardingScreen
)

/**
 * Builds the handler of a page link: `openRatings(false)` selects the appealed reviews,
 * `openRatings(true)` all of them. `additionalParams` is an object even if the link has no other
 * parameters, and the list screen recognises a linked visit by its not being undefined.
 */
const openRatings =
  (isAllFilterSelected: boolean) =>
  ({ screen: _, ...additionalParams }: LinkParameters) => {
    // Return before the store is touched, so that a refused link leaves the filter as it was.
    if (!isRatingAvailable()) return false
    // Set the filter before opening the list, because the screen reads it from the store and not
    // from its parameters.
    root.agentRatingReview.isAllFilterSelected = isAllFilterSelected
    openURL(AGENT_RATING_REVIEW, { entrySource: 'ARR-notification', additionalParams })
    return true
  }

export const ratings: Feature = {
  texts: { en, th },
  mainScreens: {
    [AGENT_RATING_REVIEW]: {
      component: List,
      isSingle: true,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'agent_rating_review.title' }))
    }
  },
  modalScreens: {
    [AGENT_RATING_REVIEW_DETAIL]: { component: Detail, options: arrDetailNavigationOption },
    [AGENT_RATING_REVIEW_MESSAGE]: {
      component: Message,
      options: ({ route, formatMessage }) => {
        // The title's id contains the message type, so a new `MessageType` also needs a text
        // `agent_rating_review.<type>.title`.
        const { messageType } = route.params as { messageType: MessageType }
        return slideUpHeaderOptions(formatMessage({ id: `agent_rating_review.${messageType}.title` }))
      }
    },
    [AGENT_RATING_ONBOARDING]: { component: Onboarding, title: 'agent_rating_review.title' }
  },
  pageViews: {
    [AGENT_RATING_REVIEW]: 'Agent Ratings',
    [AGENT_RATING_REVIEW_DETAIL]: 'Agent Rating Detail'
  },
  links: {
    pages: {
      [DeeplinkScreens.AgentFeedbackAppealedReviews]: openRatings(false),
      [DeeplinkScreens.AgentFeedbackAllReviews]: openRatings(true)
    },
    screens: {
      [AGENT_RATING_REVIEW]: {
        isAvailable: isRatingAvailable,
        // `additionalParams` isn't set here, so the list screen doesn't reset the filter after
        // such a visit.
        params: ({ entrySource }) => ({ entrySource: first(entrySource) })
      }
    }
  }
}
