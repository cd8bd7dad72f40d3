import { useEffect, useMemo, useState } from 'react'
import { useStore } from '../../../stores/StoreProvider'
import { useUnitDetails } from '../data/useUnitDetails'
import { openSummaryStream, type Summaries } from './openSummaryStream'
import { piecesOf, type SummaryRequest, summaryRequestFor } from './summaryRequest'
import { useAiSummaryFeatureFlags } from './useAiSummaryFeatureFlags'
import type { AiSummaryRequestType } from './vocabulary'

interface StreamedSummaries {
  key: string
  insights: Summaries
  hasFailed?: boolean
}

/**
 * Requests the summaries of a card as soon as their data has loaded, once for each selection. `error` means that there
 * won't be any. The component has to be an observer.
 */
export function useFetchAiSummary(types: readonly AiSummaryRequestType[]): {
  insights: Partial<Record<AiSummaryRequestType, string | string[]>>
  error: boolean
} {
  const { unitInsightsData: store, auth } = useStore()
  const unit = useUnitDetails()
  const { selectionVersion, aiSummaries } = store
  const key = `${selectionVersion} ${types.join(' ')}`
  const [streamed, setStreamed] = useState<StreamedSummaries>()
  const [sent, setSent] = useState<{ key: string; request: SummaryRequest }>()
  const current = sent?.key === key ? sent : undefined

  const isCached = types.every(type => aiSummaries.has(type))
  const states = types
    .flatMap(type => piecesOf(type, store))
    .map(piece => {
      const state = store.stateOf(piece)
      // Summaries don't need similar listings, so continue without them if they couldn't be loaded.
      return piece === 'similarListings' && state === 'failed' ? 'loaded' : state
    })
  const shouldRequest = !isCached && !current && states.every(state => state === 'loaded')
  // biome-ignore lint/correctness/useExhaustiveDependencies: all data for the request has loaded by then
  const request = useMemo(
    () => (shouldRequest ? summaryRequestFor(types, store, unit) : undefined),
    [shouldRequest, key]
  )
  // Remember the request, so that data that arrives later doesn't trigger a second summary.
  if (request) setSent({ key, request })

  useEffect(() => {
    if (!current) return
    return openSummaryStream(current.request, auth, store.appStateStore.locale, {
      onText: insights => {
        setStreamed({ key, insights })
        for (const [type, text] of Object.entries(insights)) store.unfinishedSummaries.set(type, text)
      },
      onComplete: insights => {
        for (const [type, text] of Object.entries(insights)) store.setAiSummary(type, text, selectionVersion)
      },
      onFailure: () => {
        setStreamed({ key, insights: {}, hasFailed: true })
        for (const type of current.request.insightTypes) store.unfinishedSummaries.delete(type)
      }
    })
  }, [store, auth, current, key, selectionVersion])

  if (isCached) return { insights: Object.fromEntries(types.map(type => [type, aiSummaries.get(type)])), error: false }
  const currentSummaries = streamed?.key === key ? streamed : undefined
  const isUnavailable = !current && !request && !states.includes('loading')
  return { insights: currentSummaries?.insights ?? {}, error: Boolean(currentSummaries?.hasFailed) || isUnavailable }
}

/** Returns the text of a summary, or null if it is disabled or unavailable. */
export function useAiSummary(type: AiSummaryRequestType): string | string[] | null {
  const types = useAiSummaryFeatureFlags().getEnabledTypes([type])
  const { insights, error } = useFetchAiSummary(types)
  return types.length === 0 || error ? null : (insights[type] ?? [])
}
