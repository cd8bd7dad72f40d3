import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { useStore } from '../../../stores/StoreProvider'
import { RatingIcons } from './RatingIcons'

/** Asks how useful the insights are. */
export const GiveFeedback = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('lpi-give-feedback')} style={styles.lpiGiveFeedbackContainer}>
      <Text style={styles.giveFeedbackLabel}>{formatMessage({ id: 'lpi.feedback_modal.content.title' })}</Text>
      <RatingIcons
        id="lpi-feedback"
        onRate={rating => {
          service.setShowFeedbackModal(true)
          service.setFeedbackRating(rating)
        }}
      />
    </View>
  )
})
