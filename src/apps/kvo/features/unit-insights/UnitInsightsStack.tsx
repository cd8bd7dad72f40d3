import { lazyComponent } from '@vimble/foundation/lazyComponent'
import {
  UNIT_DETAILS,
  UNIT_INSIGHTS,
  UNIT_INSIGHTS_CONFIRM_ADDRESS,
  UNIT_INSIGHTS_GRAPH,
  UNIT_INSIGHTS_MISSING_ADDRESS,
  UNIT_INSIGHTS_PROJECT_DETAILS,
  UNIT_INSIGHTS_SIMILAR_TRANSACTIONS
} from '../../base/constants/screenNames'
import type { TextId } from '../../base/texts/Texts'
import type { ScreenOptions } from '../../kit/header-options/mainHeaderOptions'
import { createScreenStack } from '../../kit/navigation/createScreenStack'
import { UnitInsightHeader } from './search/UnitInsightHeader'

/** Returns the options for a screen with a header. Without a title, the header shows the name of the feature. */
const withHeader =
  (id?: TextId): ScreenOptions =>
  ({ formatMessage }) => {
    const title = id && formatMessage({ id })
    return { headerShown: true, title, header: () => <UnitInsightHeader title={title} /> }
  }

/** Keep the search first, because it is the initial screen. */
export const UnitInsightsStack = createScreenStack({
  [UNIT_INSIGHTS]: {
    component: lazyComponent(async () => (await import('./search/UnitInsightMainScreen')).UnitInsightMainScreen),
    options: withHeader()
  },
  [UNIT_INSIGHTS_CONFIRM_ADDRESS]: {
    component: lazyComponent(async () => (await import('./address/ConfirmAddressScreen')).ConfirmAddressScreen),
    options: withHeader()
  },
  [UNIT_INSIGHTS_MISSING_ADDRESS]: {
    component: lazyComponent(async () => (await import('./address/MissingAddressScreen')).MissingAddressScreen),
    options: withHeader('unit_insights.missing_address.screen_title')
  },
  [UNIT_DETAILS]: {
    component: lazyComponent(async () => (await import('./unit/UnitDetails')).UnitDetails),
    options: withHeader()
  },
  [UNIT_INSIGHTS_PROJECT_DETAILS]: {
    component: lazyComponent(async () => (await import('./project/ProjectDetailsScreen')).ProjectDetailsScreen),
    options: withHeader()
  },
  [UNIT_INSIGHTS_SIMILAR_TRANSACTIONS]: {
    component: lazyComponent(
      async () => (await import('./transactions/SimilarTransactionsScreen')).SimilarTransactionsScreen
    ),
    options: withHeader('unit_insights.similar_transactions.screen_title')
  },
  [UNIT_INSIGHTS_GRAPH]: {
    component: lazyComponent(
      async () => (await import('./graph/PastTransactionsGraphScreen')).PastTransactionsGraphScreen
    ),
    options: withHeader('unit_insights.graph.screen_title')
  }
})
