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
  /** What the card is about, and what it said. */
  inputData: unknown
  outputData: unknown
}

interface State {
  response: unknown
  error: { message: string; status?: number } | null
  loading: boolean
}

/** Posts each new record that it is given. */
export function useCommonFeedback(record?: FeedbackRecord | null): State {
  const { appState } = useStore()
  const [state, setState] = useState<State>({ response: null, error: null, loading: false })

  useEffect(() => {
    if (!record) return
    const { locale } = appState
    setState(({ response }) => ({ response, error: null, loading: true }))
    NetworkService.post(
      `/feedback?region=${COUNTRY}&locale=${locale}`,
      { data: { ...record } },
      { headers: { 'Content-Type': 'application/json' } },
      agentInsightsUrl(locale),
      'v2'
    ).then(
      response => setState({ response: response ?? {}, error: null, loading: false }),
      failure => {
        const message = failure instanceof Error ? failure.message : 'Unknown error occurred'
        const status = failure instanceof RequestError ? failure.response?.status : undefined
        setState(({ response }) => ({ response, error: { message, status }, loading: false }))
      }
    )
  }, [record, appState])
  return state
}
