import { AGENT_RATING_REVIEW } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { isRatingAvailable } from '../../kit/links/availability'
import type { LinkParameters } from '../../kit/links/LinkParameters'
import { openURL } from '../../kit/links/openURL'
import { first } from '../../kit/links/parseQuery'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import root from '../../stores/AppStore'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [AGENT_RATING_REVIEW]: { entrySource?: string; additionalParams?: LinkParameters } | undefined
  }
}

const openRatings =
  (isAllFilterSelected: boolean) =>
  ({ screen: _, ...additionalParams }: LinkParameters) => {
    if (!isRatingAvailable()) return
    root.agentRatingReview.isAllFilterSelected = isAllFilterSelected
    openURL(AGENT_RATING_REVIEW, { entrySource: 'ARR-notification', additionalParams })
  }

export const ratings: Feature = {
  links: {
    pages: {
      [DeeplinkScreens.AgentFeedbackAppealedReviews]: openRatings(false),
      [DeeplinkScreens.AgentFeedbackAllReviews]: openRatings(true)
    },
    screens: {
      [AGENT_RATING_REVIEW]: {
        isThere: isRatingAvailable,
        params: ({ entrySource }) => ({ entrySource: first(entrySource) })
      }
    }
  }
}
