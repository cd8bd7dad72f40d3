import { createContext } from 'react'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

/** What the app asks feedback about. */
export const FeedbackType = { Lcv3: 'Lcv3' } as const
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType]

export interface FeedbackData {
  type: FeedbackType
  /** The listing's ID for `Lcv3`. */
  metadata?: string | number
}

export interface FeedbackController {
  show(data: FeedbackData): void
  close(): void
}

export const feedbackContext = createContext<FeedbackController>({ show: NOOP, close: NOOP })

export const useFeedback = () =>
  useRequiredContext(feedbackContext, 'useFeedback must be used within a FeedbackProvider.')
