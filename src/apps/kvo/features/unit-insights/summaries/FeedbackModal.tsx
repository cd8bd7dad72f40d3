import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { RadioGroup } from '@vimble/packages/kelvaro/RadioGroup'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { ValuationFeedbackOption } from '../../../kit/hooks/useFeedbackSubmission'

export interface FeedbackDraft {
  option?: ValuationFeedbackOption
  comment: string
}

interface FeedbackModalProps {
  isVisible: boolean
  onClose: () => void
  /** Whether the agent can choose from a list of reasons. Only for feedback on valuations. */
  hasOptions: boolean
  draft: FeedbackDraft
  onChange: (draft: FeedbackDraft) => void
  isSending: boolean
  hasFailed: boolean
  onSubmit: () => void
}

const options = [
  [ValuationFeedbackOption.ValueHigh, 'unit_insights.feedback.valuation.too_high'],
  [ValuationFeedbackOption.ValueLow, 'unit_insights.feedback.valuation.too_low'],
  [ValuationFeedbackOption.RangeBig, 'unit_insights.feedback.valuation_range.too_big'],
  [ValuationFeedbackOption.RangeSmall, 'unit_insights.feedback.valuation_range.too_small'],
  [ValuationFeedbackOption.Other, 'unit_insights.feedback.valuation.something_else']
] as const

const longestComment = 500

/** Form in which the agent says what is wrong with the content of a card. */
export function FeedbackModal({
  isVisible,
  onClose,
  hasOptions,
  draft,
  onChange,
  isSending,
  hasFailed,
  onSubmit
}: FeedbackModalProps) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { option, comment } = draft
  const placeholder = formatMessage({ id: 'unit_insights.feedback.comment' })
  return (
    <BottomModalView
      title={formatMessage({ id: 'unit_insights.feedback.title' })}
      isVisible={isVisible}
      onClosePress={onClose}
      onDismiss={onClose}
    >
      <View style={{ gap: spacing('x4') }}>
        {hasOptions && (
          <View style={{ gap: spacing('x2') }}>
            <Text typography="label/s">{formatMessage({ id: 'unit_insights.feedback.valuation.title' })}</Text>
            <RadioGroup value={option} onValueChange={value => onChange({ ...draft, option: value })} labelFirst>
              {options.map(([value, label]) => (
                <RadioGroup.Radio
                  key={value}
                  value={value}
                  style={{ width: '100%', paddingHorizontal: 0, paddingVertical: spacing('x3') }}
                >
                  <RadioGroup.Radio.Label>{formatMessage({ id: label })}</RadioGroup.Radio.Label>
                </RadioGroup.Radio>
              ))}
            </RadioGroup>
          </View>
        )}
        <TextField maxLength={longestComment} currentLength={comment.length}>
          <TextField.InputLayout>
            <TextField.InputLayout.Input
              {...injectViewId('insight-feedback-comment')}
              multiline
              maxLength={longestComment}
              value={comment}
              placeholder={placeholder}
              aria-label={placeholder}
              style={{ height: 96 }}
              onChangeText={text => onChange({ ...draft, comment: text })}
            />
          </TextField.InputLayout>
          <TextField.HelperLayout style={{ justifyContent: 'flex-end' }}>
            <TextField.HelperLayout.Counter />
          </TextField.HelperLayout>
        </TextField>
        {hasFailed && (
          <Text role="alert" typography="body/s" color="text/error/primary">
            {formatMessage({ id: 'unit_insights.feedback.failure' })}
          </Text>
        )}
        <Button
          {...injectViewId('insight-feedback-send')}
          disabled={hasOptions && !option && !comment.trim()}
          loading={isSending}
          onPress={onSubmit}
        >
          <Button.Text>{formatMessage({ id: 'unit_insights.feedback.submit' })}</Button.Text>
        </Button>
      </View>
    </BottomModalView>
  )
}
