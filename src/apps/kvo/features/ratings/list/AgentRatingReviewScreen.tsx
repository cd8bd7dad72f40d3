/*
 * Shows the agent's reviews in a list, with an overview and a filter above it, and opens the
 * details of a review on a press. `useReviewList` supplies the reviews and the functions that load
 * them, while the filter and the refresh flag come from the store. Undefined `reviews` mean that
 * nothing has loaded yet, and an empty array means that there are none. A failure of the list is
 * shown in the header and a failure to load more in the footer, each with its own retry.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation, useRoute } from '@react-navigation/native'
import { LongList } from '@vimble/list/LongList'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import { RefreshControl, StyleSheet, View } from 'react-native'
import {
  AGENT_RATING_ONBOARDING,
  type AGENT_RATING_REVIEW,
  AGENT_RATING_REVIEW_DETAIL
} from '../../../base/constants/screenNames'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { Loader } from '../../../kit/Loader'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { Platform, useTheme } from '../../../kit/theme'
import { change } from '../../../stores/change'
import type { Review } from '../../../stores/ratings/Review'
import { useStore } from '../../../stores/StoreProvider'
import { isHidden } from '../review/reviewStatus'
import { AppealedReviewEmpty } from './AppealedReviewEmpty'
import { FilterRating } from './FilterRating'
import { RatingCardView } from './RatingCardView'
import { RatingEmpty } from './RatingEmpty'
import { RequestReview } from './RequestReview'
import { ReviewOverview } from './ReviewOverview'
import { useReviewList } from './useReviewList'

/**
 * Defined outside the component, so the list gets the same function in each render.
 */
const keyOf = ({ recordId }: Review) => recordId

/** Customers' reviews of the agent. */
export const AgentRatingReviewScreen = observer(() => {
  const { agentRatingReview, appState } = useStore()
  const { colors } = useTheme()
  const { navigate } = useNavigation<ScreenNavigation>()
  const { additionalParams } = useRoute<ScreenRoute<typeof AGENT_RATING_REVIEW>>().params ?? {}
  const { reviews, hasFailed, hasMoreFailed, isLoadingMore, open, refresh, loadMore, onEndReached } =
    useReviewList(additionalParams)
  const { isAllFilterSelected, isRefreshing } = agentRatingReview

  // A filter that was set by a deep link is reset when the agent leaves the screen.
  const isLinked = additionalParams !== undefined
  // The effect does nothing but return its cleanup, which runs on unmount. It would also run if
  // `isLinked` changed, and then with the old value.
  useEffect(
    () => () => {
      if (isLinked) change(agentRatingReview, { isAllFilterSelected: true })
    },
    [agentRatingReview, isLinked]
  )

  useEffect(() => {
    // The effect depends on the store object and not on the flag, so a later change of the flag
    // alone doesn't open the onboarding again.
    if (!appState.hasAgentRatingOnboardingShown) navigate(AGENT_RATING_ONBOARDING)
  }, [appState, navigate])

  // The first entry of `ratings` supplies both the stars and the message; a review without ratings
  // gets undefined for both.
  const renderItem = useCallback(
    ({ item }: { item: Review }) => (
      <RatingCardView
        {...item}
        cardId={item.recordId}
        overallRating={item.ratings?.[0]?.rating}
        reviewMessage={item.ratings?.[0]?.reviewMessage?.trim()}
        isApproved={isHidden(item)}
        onPress={() => navigate(AGENT_RATING_REVIEW_DETAIL, { review: item })}
      />
    ),
    [navigate]
  )

  // True for a loaded, empty list under the filter for all reviews; the header and the request for
  // reviews are then left out. With the appealed filter the header must stay, because it holds the
  // way back to all reviews. After a failure it must stay too, because it holds the retry.
  const isUnrated = isAllFilterSelected && reviews?.length === 0 && !hasFailed
  const header = (
    <>
      <ReviewOverview />
      <FilterRating handleOnPress={isAll => void open(isAll)} />
      {hasFailed && (
        <LoadFailure
          testID="ratings-failure"
          text="agent_rating_review.load_error"
          onRetry={() => void open(isAllFilterSelected)}
        />
      )}
    </>
  )
  // The order of the checks matters. After a failed first load `reviews` can still be undefined,
  // so without the first check a loader would appear below the failure message. An empty list then
  // gets the message that suits the filter.
  const renderEmpty = () => {
    if (hasFailed) return null
    if (!reviews) return <Loader id="ratings-loading" style={styles.loader} />
    return isAllFilterSelected ? <RatingEmpty /> : <AppealedReviewEmpty />
  }
  const footer = (
    <View style={styles.footer}>
      {isLoadingMore && <Loader id="ratings-loading-more" />}
      {hasMoreFailed && (
        <LoadFailure
          testID="ratings-more-failure"
          text="agent_rating_review.load_more_error"
          onRetry={() => void loadMore()}
        />
      )}
    </View>
  )
  return (
    <View {...injectViewId('agent-rating-review')} style={[styles.screen, { backgroundColor: colors.background }]}>
      <View style={styles.screen}>
        <LongList
          data={reviews ?? []}
          keyExtractor={keyOf}
          renderItem={renderItem}
          ListHeaderComponent={isUnrated ? null : header}
          ListEmptyComponent={renderEmpty()}
          ListFooterComponent={reviews?.length ? footer : null}
          onEndReachedThreshold={1}
          onEndReached={() => void onEndReached()}
          refreshControl={
            Platform.platform === 'web' ? undefined : (
              <RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />
            )
          }
        />
      </View>
      {!isUnrated && <RequestReview />}
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  loader: { paddingVertical: 48 },
  footer: { minHeight: 56, justifyContent: 'center' }
})
