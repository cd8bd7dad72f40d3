import { createContext } from 'react'
import { NOOP } from '../constants/common'
import { useProvided } from './useProvided'

/** What agents are asked about. */
export const FeedbackType = { Lcv3: 'Lcv3' } as const
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType]

export interface FeedbackData {
  type: FeedbackType
  /** For `Lcv3`, the listing's id. */
  metadata?: string | number
}

export interface FeedbackController {
  show(data: FeedbackData): void
  close(): void
}

export const feedbackContext = createContext<FeedbackController>({ show: NOOP, close: NOOP })

export const useFeedback = () => useProvided(feedbackContext, 'useFeedback must be used within a FeedbackProvider.')
