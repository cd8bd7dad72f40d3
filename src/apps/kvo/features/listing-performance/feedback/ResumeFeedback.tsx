import { injectViewId } from '@platform/react/injectViewId'
import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline as Bubble } from '@vimble/icons/BubbleMessageAnnotationExclamationMarkAlertTooltipOutline'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { Pressable, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { useStore } from '../../../stores/StoreProvider'

/** Button that reopens the agent's unsent feedback. */
export const ResumeFeedback = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage } = useLocalize()
  return (
    <View style={styles.lpiGiveFeedbackContainer}>
      <Text style={styles.giveFeedbackLabel}>
        {formatMessage({ id: 'lpi.feedback_modal.resume_feedback.content.title' })}
      </Text>
      <Pressable
        {...injectViewId('lpi-resume-feedback')}
        role="button"
        style={styles.feedbackResumeBtn}
        onPress={() => {
          void service.resumeFeedback()
          service.setShowFeedbackModal(true)
        }}
      >
        <Icon icon={Bubble} width={24} height={24} color="icon/active/primary" />
        <Text style={styles.feedbackResumeBtnText}>{formatMessage({ id: 'lpi.resume_feedback.btn.title' })}</Text>
      </Pressable>
    </View>
  )
})
