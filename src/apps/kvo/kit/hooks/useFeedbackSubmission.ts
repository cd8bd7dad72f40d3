import { useState } from 'react'
import { NO_INTERNET_ERROR } from '../../base/constants/network'
import { useStore } from '../../stores/StoreProvider'
import { FeedbackService } from '../support/FeedbackService'

export const FeedbackType = { Like: 'LIKE', Dislike: 'DISLIKE' } as const
export const Product = {
  UnitInsights: 'unit-insights',
  ProjectInsights: 'project-insights',
  MarketWatch: 'market-watch'
} as const
export type Product = (typeof Product)[keyof typeof Product]

/** Insights cards that agents can rate. */
export const Module = {
  UnitHighlights: 'UNIT_HIGHLIGHTS',
  UnitValuationEstimate: 'UNIT_VALUATION_ESTIMATE',
  UnitPastTransactions: 'UNIT_PAST_TRANSACTIONS',
  UnitSimilarTransactions: 'UNIT_SIMILAR_TRANSACTIONS',
  ProjectHighlights: 'PROJECT_HIGHLIGHTS',
  ProjectValuationEstimate: 'PROJECT_VALUATION_ESTIMATE',
  ProjectPastTransactions: 'PROJECT_PAST_TRANSACTIONS',
  ProjectSimilarTransactions: 'PROJECT_SIMILAR_TRANSACTIONS'
} as const
export type Module = (typeof Module)[keyof typeof Module]

/** Complaints about a valuation that agents can select. */
export const ValuationFeedbackOption = {
  ValueHigh: 'VALUE_HIGH',
  ValueLow: 'VALUE_LOW',
  RangeBig: 'RANGE_BIG',
  RangeSmall: 'RANGE_SMALL',
  Other: 'OTHER'
} as const
export type ValuationFeedbackOption = (typeof ValuationFeedbackOption)[keyof typeof ValuationFeedbackOption]

interface Feedback {
  comment: string
  inputData: unknown
}

/** Sends an agent's complaint about the insights of a unit. */
export function useFeedbackSubmission() {
  const { appState, auth } = useStore()
  const [error, setError] = useState<unknown>(null)
  const [success, setSuccess] = useState(false)
  const [loading, setLoading] = useState(false)

  async function submitFeedback({ comment, inputData }: Feedback) {
    setError(null)
    setSuccess(false)
    setLoading(true)
    try {
      const response = await new FeedbackService({
        appStateStore: appState,
        authStore: auth,
        feedbackType: FeedbackType.Dislike,
        product: Product.UnitInsights,
        comment,
        inputData
      }).postFeedback()
      if (response === NO_INTERNET_ERROR || response instanceof Error) setError(response)
      else setSuccess(true)
    } catch (thrown) {
      setError(thrown)
    } finally {
      setLoading(false)
    }
  }

  return {
    error,
    success,
    loading,
    submitFeedback,
    clearError: () => setError(null),
    clearSuccess: () => setSuccess(false)
  }
}
