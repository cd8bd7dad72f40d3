import * as feedback from '@core/feedback/RatingButtons'
import { FeedbackValue } from '../data/useCases'
import { useLocalize } from '../texts/useLocalize'

interface RatingButtonsProps {
  value?: FeedbackValue
  testID: string
  onRate: (value: FeedbackValue) => void
}

export function RatingButtons({ testID, ...rest }: RatingButtonsProps) {
  const { formatMessage } = useLocalize()
  return (
    <feedback.RatingButtons
      {...rest}
      good={{ value: FeedbackValue.Up, label: formatMessage({ id: 'feedback.good' }), testID: `${testID}-up` }}
      bad={{ value: FeedbackValue.Down, label: formatMessage({ id: 'feedback.bad' }), testID: `${testID}-down` }}
    />
  )
}
