import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { timestampDateFormat } from '../../../base/dates/formats'
import { Text } from '../../../kit/text/Text'
import type { Review } from '../../../stores/ratings/Review'
import { AgentPhoto } from '../AgentPhoto'

/** The agent's reply in full. */
export function ReplySection({ review: { replies, agentPhotoUrl } }: { review: Review }) {
  const { formatMessage } = useLocalize()
  const reply = replies?.[0]
  if (!reply) return null
  return (
    <View style={styles.section}>
      <Text role="heading" type={Text.types.SubHeading}>
        {formatMessage({ id: 'agent_rating_review.detail.your_reply' })}
      </Text>
      <View style={styles.row}>
        <AgentPhoto id="agent-rating-review-detail-reply-profile" source={agentPhotoUrl} size={40} />
        <View style={styles.words}>
          <Text id="agent-rating-review-detail-reply-date" type={Text.types.Caption}>
            {timestampDateFormat(reply.replyDate) ?? ''}
          </Text>
          <Text id="agent-rating-review-detail-reply-text">{reply.reply?.trim()}</Text>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  row: { flexDirection: 'row', columnGap: 12 },
  words: { flex: 1, rowGap: 4 }
})
