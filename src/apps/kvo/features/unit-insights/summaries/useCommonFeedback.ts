import { useEffect, useState } from 'react'
import { agentInsightsUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import { RequestError } from '../../../base/network/RequestError'
import type { Module, Product } from '../../../kit/hooks/useFeedbackSubmission'
import { useStore } from '../../../stores/StoreProvider'

export interface FeedbackRecord {
  agentId?: string | number
  feedbackType: string
  comment?: string
  product: Product
  module: Module
  /** Home that the card is about. `outputData` is the content that the card showed. */
  inputData: unknown
  outputData: unknown
}

interface Outcome {
  response: unknown
  error: { message: string; status?: number } | null
  /** The feedback whose request led to this response or error. */
  record?: FeedbackRecord
}

/** Sends each new feedback record. */
export function useCommonFeedback(record?: FeedbackRecord | null) {
  const { appState } = useStore()
  const [outcome, setOutcome] = useState<Outcome>({ response: null, error: null })
  // Derive this during the render. A state set in an effect could be too late to block a second press.
  const loading = Boolean(record) && outcome.record !== record

  useEffect(() => {
    if (!record) return
    let isLatest = true
    const end = (change: Partial<Outcome>) => {
      if (isLatest) setOutcome(({ response }) => ({ response, error: null, record, ...change }))
    }
    const { locale } = appState
    NetworkService.post(
      `/feedback?region=${COUNTRY}&locale=${locale}`,
      { data: { ...record } },
      null,
      agentInsightsUrl(locale),
      'v2'
    ).then(
      response => end({ response: response ?? {} }),
      failure => {
        const message = failure instanceof Error ? failure.message : 'Unknown error occurred'
        const status = failure instanceof RequestError ? failure.response?.status : undefined
        end({ error: { message, status } })
      }
    )
    return () => {
      isLatest = false
    }
  }, [record, appState])
  return { response: outcome.response, error: loading ? null : outcome.error, loading }
}
