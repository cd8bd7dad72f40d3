import { selectedProps } from '@vimble/foundation/selectedProps'
import { ThumbsDownThumbHandNoContraFill } from '@vimble/icons/ThumbsDownThumbHandNoContraFill'
import { ThumbsDownThumbHandNoContraOutline } from '@vimble/icons/ThumbsDownThumbHandNoContraOutline'
import { ThumbsUpThumbHandYesProFill } from '@vimble/icons/ThumbsUpThumbHandYesProFill'
import { ThumbsUpThumbHandYesProOutline } from '@vimble/icons/ThumbsUpThumbHandYesProOutline'
import { IconButton } from '@vimble/packages/agent-profile/Button'
import { memo } from 'react'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { FeedbackType } from './FeedbackType'

interface FeedbackButtonProps {
  type: FeedbackType
  isSelected: boolean
  onPress: (type: FeedbackType) => void
}

const buttonContents = {
  [FeedbackType.Like]: {
    label: 'feedback_like',
    outline: ThumbsUpThumbHandYesProOutline,
    fill: ThumbsUpThumbHandYesProFill
  },
  [FeedbackType.Dislike]: {
    label: 'feedback_dislike',
    outline: ThumbsDownThumbHandNoContraOutline,
    fill: ThumbsDownThumbHandNoContraFill
  }
} as const

export const FeedbackButton = memo(function FeedbackButton({ type, isSelected, onPress }: FeedbackButtonProps) {
  const t = useAgentsTranslation()
  const { label, fill, outline } = buttonContents[type]
  const Thumb = isSelected ? fill : outline
  return (
    <IconButton
      type="primary"
      appearance="light"
      aria-label={t(label)}
      {...selectedProps(isSelected)}
      testID={`feedback-${type}`}
      onPress={() => onPress(type)}
    >
      <Thumb width={16} height={16} />
    </IconButton>
  )
})
