import type { Module, Product } from '../../../kit/hooks/useFeedbackSubmission'
import { FeedbackType } from '../summaries/Feedback'
import type { CardConfig } from './Card'
import { CardBackgroundType } from './CardBackgroundType'

/** A card with a summary, of which agents are asked what they think once there is one. */
export const summaryCard = (isWritten: boolean, product: Product, module: Module): CardConfig => ({
  background: CardBackgroundType.White,
  showBorder: true,
  showDivider: isWritten,
  showFeedback: isWritten,
  feedback: { type: FeedbackType.Standard, product, module }
})
