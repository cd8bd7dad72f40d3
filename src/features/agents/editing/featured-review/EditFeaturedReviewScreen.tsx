import { formatDate } from '@core/dates/formatDate'
import { ResultLoader } from '@core/result-screens/ResultLoader'
import { Loading } from '@core/results/Result'
import { useVimble } from '@vimble/packages/agent-profile'
import { atom } from 'jotai'
import { useMemo, useState } from 'react'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useSave } from '../../frame/useSave'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { getFeaturedReviewsResultAtom, updateFeaturedReviewAtoms } from './featuredReviewAtoms'
import { SelectFeaturedReview } from './SelectFeaturedReview'
import { useFeaturedReviews } from './useFeaturedReviews'

const newestPageAtom = atom(get => get(getFeaturedReviewsResultAtom) ?? Loading)

/** Screen for selecting the review that is featured in the profile. */
export function EditFeaturedReviewScreen() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { reviews, hasLoaded, loadMore, retry } = useFeaturedReviews()
  const [pressedId, setPressedId] = useState<string>()
  const save = useSave(updateFeaturedReviewAtoms)

  const selectedIndex = reviews.findIndex(({ id, isFeatured }) => (pressedId ? id === pressedId : isFeatured))
  const selectedReview = reviews[selectedIndex]
  const entries = useMemo(
    () =>
      reviews.map(({ id, title, createdAt, reviewText, overallRating }) => ({
        id,
        title,
        date: formatDate(createdAt, 'D MMM YYYY'),
        reviewText,
        rating: overallRating
      })),
    [reviews]
  )
  const newestPage = <ResultLoader atom={newestPageAtom} onRetry={retry} />
  return (
    <EditScreenWrapper
      header={{ title: t('featured_review') }}
      isContentScrollable={false}
      footer={[
        {
          title: t('save'),
          testID: 'save-featured-review-button',
          disabled: !selectedReview,
          onPress: () => selectedReview && save({ reviewId: selectedReview.id }, selectedReview)
        }
      ]}
      style={{ padding: 0 }}
    >
      {hasLoaded ? (
        <SelectFeaturedReview
          testID="reviews-to-choose"
          data={entries}
          value={selectedIndex}
          onValueChange={index => setPressedId(reviews[index]?.id)}
          onEndReached={loadMore}
          ListFooterComponent={newestPage}
          contentContainerStyle={{ paddingBottom: spacing('x4') }}
        />
      ) : (
        newestPage
      )}
    </EditScreenWrapper>
  )
}
