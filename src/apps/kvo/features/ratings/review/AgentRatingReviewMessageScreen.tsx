import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { AGENT_RATING_REVIEW_MESSAGE } from '../../../base/constants/screenNames'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { Button } from '../../../kit/button/Button'
import { useLeaveDialog } from '../../../kit/hooks/useLeaveDialog'
import { usePreventLeave } from '../../../kit/hooks/usePreventLeave'
import { useTheme } from '../../../kit/theme'
import { MessageInput } from './MessageInput'
import { SubmissionStatusReport } from './SubmissionStatusReport'
import { useLocalizedContent } from './useLocalizedContent'
import { useMessageSending } from './useMessageSending'

/** Screen to write a reply or an appeal. After a failure, the text stays and can be sent again. */
export function AgentRatingReviewMessageScreen() {
  const { goBack } = useNavigation()
  const { reviewId, messageType } = useRoute<ScreenRoute<typeof AGENT_RATING_REVIEW_MESSAGE>>().params
  const { agentRatingReviewMessageInput: styles } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const [message, setMessage] = useState('')
  const { isSending, isSubmitted, wasSentEarlier, send } = useMessageSending(reviewId, messageType)
  const texts = useLocalizedContent(isSubmitted, messageType, wasSentEarlier)
  const onFooterLayout = useFooterLayout()

  const confirmLeave = useLeaveDialog()
  // The agent can't leave while the message is being sent. Don't show the dialog then, because we don't know yet
  // whether the text would be lost.
  usePreventLeave(isSending || (!isSubmitted && message.trim() !== ''), leave => !isSending && confirmLeave(leave))

  return (
    <View style={styles.container}>
      <KeyboardScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {isSubmitted !== null && (
          <SubmissionStatusReport
            isSubmitted={isSubmitted}
            title={texts.submissionStatusTitle}
            description={texts.submissionStatusDescription}
          />
        )}
        {!isSubmitted && (
          <MessageInput
            value={message}
            onChangeText={setMessage}
            label={texts.inputLabel}
            guidanceText={texts.guidanceText}
            editable={!isSending}
          />
        )}
      </KeyboardScrollView>
      <View style={[styles.footer, { paddingBottom: 16 + bottom }]} onLayout={onFooterLayout}>
        <Button
          id="agent-rating-review-message-cta"
          size={Button.sizes.Large}
          title={{ name: texts.buttonTitle }}
          isLoading={isSending}
          disabled={!isSubmitted && message.trim() === ''}
          withThrottle
          onPress={() => (isSubmitted ? goBack() : send(message.trim()))}
        />
      </View>
    </View>
  )
}
