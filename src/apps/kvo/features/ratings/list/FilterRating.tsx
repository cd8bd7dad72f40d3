/*
 * Shows two chips with the counts from the stored overview and switches the list between all and
 * appealed reviews. The active chip follows the store and not a local state, so a filter that was
 * set by a link shows here too.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { AGENT_FEEDBACK_ALL_REVIEWS, AGENT_FEEDBACK_APPEALED_REVIEWS } from '../../../base/analytics/eventNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { QuickFilter } from '../../../kit/QuickFilter'
import { Text } from '../../../kit/text/Text'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'
import { useFeedbackEvents } from '../useFeedbackEvents'

interface FilterRatingProps {
  handleOnPress: (isAll: boolean) => void
}

/** Filter for all reviews, or for those that the agent has appealed against. */
export const FilterRating = observer(({ handleOnPress }: FilterRatingProps) => {
  const { agentRatingReview } = useStore()
  const { formatMessage } = useLocalize()
  const trackEvent = useFeedbackEvents()
  const { agentReviewOverview, isAllFilterSelected } = agentRatingReview
  const overview = agentReviewOverview?.responseData
  // Until there is an overview, both chips show a dash, so an unknown count doesn't look like
  // zero. Once there is one, a null or missing count becomes 0.
  const all = overview ? (overview.reviewsReceived ?? 0) : '–'
  const appealed = overview ? (overview.reviewsChallenged ?? 0) : '–'

  // Runs for the active chip as well, so a second press on it calls the handler and tracks the
  // event again.
  const choose = (isAll: boolean) => {
    // Store the choice before calling the handler, so that code started by it already finds the
    // new filter in the store.
    change(agentRatingReview, { isAllFilterSelected: isAll })
    handleOnPress(isAll)
    agentRatingReview.resetPageNumber()
    trackEvent(isAll ? AGENT_FEEDBACK_ALL_REVIEWS : AGENT_FEEDBACK_APPEALED_REVIEWS, { screen_name: 'ARR Reviews' })
  }
  return (
    <View style={styles.filter}>
      <Text role="heading" type={Text.types.SubHeading}>
        {formatMessage({ id: 'agent_rating_review.filter.title' })}
      </Text>
      <View style={styles.chips}>
        <QuickFilter
          id="filter-all"
          title={formatMessage({ id: 'agent_rating_review.filter.all' }, { all })}
          isActive={isAllFilterSelected}
          onPress={() => choose(true)}
        />
        <QuickFilter
          id="filter-appealed"
          title={formatMessage({ id: 'agent_rating_review.filter.appealed' }, { appealed })}
          isActive={!isAllFilterSelected}
          onPress={() => choose(false)}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  filter: { rowGap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 }
})
