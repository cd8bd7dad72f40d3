import { useEffect, useMemo, useState } from 'react'
import { useStore } from '../../../stores/StoreProvider'
import { useUnitDetails } from '../data/useUnitDetails'
import { openSummaryStream, type Summaries } from './openSummaryStream'
import { piecesOf, type SummaryRequest, summaryRequestFor } from './summaryRequest'
import { useAiSummaryFeatureFlags } from './useAiSummaryFeatureFlags'
import type { AiSummaryRequestType } from './vocabulary'

interface Written {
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
  const { choice, aiSummaries } = store
  const key = `${choice} ${types.join(' ')}`
  const [written, setWritten] = useState<Written>()
  const [sent, setSent] = useState<{ key: string; request: SummaryRequest }>()
  const current = sent?.key === key ? sent : undefined

  const isKept = types.every(type => aiSummaries.has(type))
  const states = types
    .flatMap(type => piecesOf(type, store))
    .map(piece => {
      const state = store.stateOf(piece)
      // A summary doesn't need similar listings.
      return piece === 'similarListings' && state === 'failed' ? 'answered' : state
    })
  const isWanted = !isKept && !current && states.every(state => state === 'answered')
  // biome-ignore lint/correctness/useExhaustiveDependencies: all data for the request has loaded by then
  const request = useMemo(() => (isWanted ? summaryRequestFor(types, store, unit) : undefined), [isWanted, key])
  // Later responses must not trigger a second summary.
  if (request) setSent({ key, request })

  useEffect(() => {
    if (!current) return
    return openSummaryStream(current.request, auth, store.appStateStore.locale, {
      onText: insights => {
        setWritten({ key, insights })
        for (const [type, text] of Object.entries(insights)) store.unfinishedSummaries.set(type, text)
      },
      onComplete: insights => {
        for (const [type, text] of Object.entries(insights)) store.setAiSummary(type, text, choice)
      },
      onFailure: () => {
        setWritten({ key, insights: {}, hasFailed: true })
        for (const type of current.request.insightTypes) store.unfinishedSummaries.delete(type)
      }
    })
  }, [store, auth, current, key, choice])

  if (isKept) return { insights: Object.fromEntries(types.map(type => [type, aiSummaries.get(type)])), error: false }
  const own = written?.key === key ? written : undefined
  const isImpossible = !current && !request && !states.includes('loading')
  return { insights: own?.insights ?? {}, error: Boolean(own?.hasFailed) || isImpossible }
}

/** Returns the text of a summary, or null if it is disabled or unavailable. */
export function useAiSummary(type: AiSummaryRequestType): string | string[] | null {
  const types = useAiSummaryFeatureFlags().getEnabledTypes([type])
  const { insights, error } = useFetchAiSummary(types)
  return types.length === 0 || error ? null : (insights[type] ?? [])
}
