import { injectViewId } from '@platform/react/injectViewId'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { useStore } from '../../../stores/StoreProvider'
import { RatingIcons } from './RatingIcons'

const longestComment = 500

/** Form for a rating and a comment. The draft is kept until it has been sent. */
export const FeedbackModal = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const { formatMessage } = useLocalize()
  const [state, setState] = useState<'sending' | 'failed'>()
  const { rating, comment } = service.lpiFeedbackRating
  const { isSuccess } = service.lpiFeedbackRatingStatus
  const close = () => {
    service.setShowFeedbackModal(false)
    setState(now => (now === 'sending' ? now : undefined))
  }
  const finish = useEffectEvent(close)
  useEffect(() => {
    if (isSuccess) finish()
  }, [isSuccess])

  const send = async () => {
    if (state === 'sending') return
    setState('sending')
    await service.postFeedback()
    setState(service.lpiFeedbackRatingStatus.isSuccess ? undefined : 'failed')
  }
  const placeholder = formatMessage({ id: 'lpi.feedback_modal.comment' })
  return (
    <BottomModalView
      id="lpi-feedback"
      title={formatMessage({ id: 'lpi.feedback_modal.title' })}
      isVisible={service.data.showFeedbackModal}
      onClosePress={close}
      onDismiss={close}
    >
      <View style={{ gap: 16 }}>
        <Text typography="body/s">{formatMessage({ id: 'lpi.feedback_modal.content.title' })}</Text>
        <RatingIcons id="lpi-feedback-modal" rating={rating} onRate={service.setFeedbackRating} />
        <TextField maxLength={longestComment} currentLength={comment.length}>
          <TextField.InputLayout>
            <TextField.InputLayout.Input
              {...injectViewId('lpi-feedback-comment')}
              multiline
              value={comment}
              maxLength={longestComment}
              placeholder={placeholder}
              aria-label={placeholder}
              style={{ height: 96 }}
              onChangeText={service.setFeedbackComment}
            />
          </TextField.InputLayout>
          <TextField.HelperLayout style={{ justifyContent: 'flex-end' }}>
            <TextField.HelperLayout.Counter />
          </TextField.HelperLayout>
        </TextField>
        {state === 'failed' && (
          <Text role="alert" typography="body/s" color="text/error/primary">
            {formatMessage({ id: 'lpi.feedback_modal.failed' })}
          </Text>
        )}
        <Button
          {...injectViewId('lpi-feedback-send')}
          type="primary"
          disabled={!rating}
          loading={state === 'sending'}
          onPress={() => void send()}
        >
          <Button.Text>{formatMessage({ id: 'common.submit' })}</Button.Text>
        </Button>
      </View>
    </BottomModalView>
  )
})
