import { useNavigation, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AGENT_FEEDBACK_APPEAL_REVIEW, AGENT_FEEDBACK_REPLY_REVIEW } from '../../../base/analytics/eventNames'
import { type AGENT_RATING_REVIEW_DETAIL, AGENT_RATING_REVIEW_MESSAGE } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { Button } from '../../../kit/button/Button'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { useFeedbackEvents } from '../useFeedbackEvents'
import { CriteriaSection } from './CriteriaSection'
import { CustomerSection } from './CustomerSection'
import { MessageType } from './MessageType'
import { ReplySection } from './ReplySection'
import { StatusSection } from './StatusSection'

/** A review in full, where the agent can reply and appeal. */
export const AgentRatingReviewDetailScreen = observer(() => {
  const { agentRatingReview } = useStore()
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const { navigate } = useNavigation<ScreenNavigation>()
  const { params } = useRoute<ScreenRoute<typeof AGENT_RATING_REVIEW_DETAIL>>()
  const trackEvent = useFeedbackEvents()
  const review = agentRatingReview.getLatestVersion(params.review)

  const write = (messageType: MessageType) => {
    const isReply = messageType === MessageType.Reply
    trackEvent(isReply ? AGENT_FEEDBACK_REPLY_REVIEW : AGENT_FEEDBACK_APPEAL_REVIEW, {
      screen_name: isReply ? 'ARR Reply' : 'ARR Appeal'
    })
    navigate(AGENT_RATING_REVIEW_MESSAGE, { reviewId: review.recordId, messageType })
  }
  return (
    <ScrollView
      style={{ backgroundColor: colors.surface }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <CustomerSection review={review} />
      {review.replies?.length ? (
        <ReplySection review={review} />
      ) : (
        <Button
          id="arr-reply-detail-cta"
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'agent_rating_review.detail.reply' }) }}
          withThrottle
          onPress={() => write(MessageType.Reply)}
        />
      )}
      <CriteriaSection ratings={review.ratings} />
      <StatusSection review={review} onAppeal={() => write(MessageType.Appeal)} />
    </ScrollView>
  )
})

const styles = StyleSheet.create({ content: { padding: 16, rowGap: 24 } })
