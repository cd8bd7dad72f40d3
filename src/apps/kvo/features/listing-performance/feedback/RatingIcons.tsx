import { injectViewId } from '@platform/react/injectViewId'
import { selectedProps } from '@vimble/foundation/selectedProps'
import { ThumbsDownThumbHandNoContraFill } from '@vimble/icons/ThumbsDownThumbHandNoContraFill'
import { ThumbsDownThumbHandNoContraOutline } from '@vimble/icons/ThumbsDownThumbHandNoContraOutline'
import { ThumbsUpThumbHandYesProFill } from '@vimble/icons/ThumbsUpThumbHandYesProFill'
import { ThumbsUpThumbHandYesProOutline } from '@vimble/icons/ThumbsUpThumbHandYesProOutline'
import { Icon } from '@vimble/packages/kelvaro'
import { Pressable, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { FeedbackRating } from '../constants'

interface RatingIconsProps {
  id: string
  rating?: string
  onRate: (rating: FeedbackRating) => void
}

const thumbs = [
  [FeedbackRating.Positive, ThumbsUpThumbHandYesProOutline, ThumbsUpThumbHandYesProFill],
  [FeedbackRating.Negative, ThumbsDownThumbHandNoContraOutline, ThumbsDownThumbHandNoContraFill]
] as const

/** Buttons for thumbs up and thumbs down. */
export function RatingIcons({ id, rating, onRate }: RatingIconsProps) {
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage } = useLocalize()
  return (
    <View style={styles.feedbackModalRatingContainer}>
      {thumbs.map(([value, outline, filled]) => (
        <Pressable
          key={value}
          {...injectViewId(`${id}-${value}`)}
          role="button"
          aria-label={formatMessage({ id: `lpi.feedback_modal.rating.${value}` })}
          {...selectedProps(value === rating)}
          style={styles.feedbackModalRatingIcon}
          onPress={() => onRate(value)}
        >
          <Icon
            icon={value === rating ? filled : outline}
            width={24}
            height={24}
            color={value === rating ? 'icon/active/primary' : 'icon/active/secondary'}
          />
        </Pressable>
      ))}
    </View>
  )
}
