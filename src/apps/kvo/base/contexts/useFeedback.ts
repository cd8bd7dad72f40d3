import { createContext } from 'react'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

/** Features that the app asks the agent to rate. */
export const FeedbackType = { Lcv3: 'Lcv3' } as const
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType]

export interface FeedbackData {
  type: FeedbackType
  /** What the feedback is about. For `Lcv3` (listing creation), the listing's ID. */
  metadata?: string | number
}

export interface FeedbackController {
  show(data: FeedbackData): void
  close(): void
}

export const feedbackContext = createContext<FeedbackController>({ show: NOOP, close: NOOP })

export const useFeedback = () =>
  useRequiredContext(feedbackContext, 'useFeedback must be used within a FeedbackProvider.')
