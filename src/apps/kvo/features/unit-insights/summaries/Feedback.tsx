import { observer } from 'mobx-react-lite'
import type { Module, Product } from '../../../kit/hooks/useFeedbackSubmission'
import type { CardBackgroundType } from '../cards/CardBackgroundType'

/** A question with round buttons, or a link. */
export const FeedbackType = { Standard: 'standard', Link: 'link' } as const
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType]

export interface FeedbackSettings {
  type: FeedbackType
  product: Product
  module: Module
  linkText?: string
}

interface FeedbackProps {
  feedback: FeedbackSettings
  background: CardBackgroundType
}

export const Feedback = observer((_: FeedbackProps) => null)
