import * as feedback from '@core/feedback/RatingButtons'
import { FeedbackRating } from '../enums'
import { useTexts } from '../texts/useTexts'

interface RatingButtonsProps {
  rating?: FeedbackRating
  testID: string
  onRate: (rating: FeedbackRating) => void
}

export function RatingButtons({ rating, testID, onRate }: RatingButtonsProps) {
  const t = useTexts()
  const choice = (value: FeedbackRating, label: string) => ({ value, label, testID: `${testID}-${value}` })
  return (
    <feedback.RatingButtons
      isFaint
      value={rating}
      onRate={onRate}
      good={choice(FeedbackRating.Positive, t('unifiedLPI.feedback_modal.useful'))}
      bad={choice(FeedbackRating.Negative, t('unifiedLPI.feedback_modal.not_useful'))}
    />
  )
}
