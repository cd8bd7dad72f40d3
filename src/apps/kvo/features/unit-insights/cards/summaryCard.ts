import type { Module, Product } from '../../../kit/hooks/useFeedbackSubmission'
import { FeedbackType } from '../summaries/Feedback'
import type { CardConfig } from './Card'
import { CardBackgroundType } from './CardBackgroundType'

/** Returns the config of a card with a summary. The card asks for feedback once the summary has loaded. */
export const summaryCard = (hasSummary: boolean, product: Product, module: Module): CardConfig => ({
  background: CardBackgroundType.White,
  showBorder: true,
  showDivider: hasSummary,
  showFeedback: hasSummary,
  feedback: { type: FeedbackType.Standard, product, module }
})
