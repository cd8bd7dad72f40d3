import { type EventStream, openEventStream } from '@platform/network/eventStream'
import { agentInsightsUrl } from '../../../base/addresses/serviceUrls'
import type { Locale } from '../../../base/constants/build'
import type { SignInState } from '../../../base/network/stores'
import type { SummaryRequest } from './summaryRequest'
import { type AiSummaryRequestType, AiSummaryStreamEventType } from './vocabulary'

export type Summaries = Partial<Record<AiSummaryRequestType, string>>

interface SummaryHandlers {
  /** Called with the full text so far. */
  onText: (summaries: Summaries) => void
  onComplete: (summaries: Summaries) => void
  /** Called if the stream breaks off. The text so far is not a valid summary. */
  onFailure: () => void
}

interface SummaryEvent {
  insight_type?: AiSummaryRequestType
  content?: string
}

function parse(data: string): SummaryEvent {
  try {
    return JSON.parse(data) ?? {}
  } catch {
    return {}
  }
}

/** Requests AI summaries and streams their text. Returns a function that closes the stream. */
export function openSummaryStream(
  request: SummaryRequest,
  auth: SignInState,
  locale: Locale,
  { onText, onComplete, onFailure }: SummaryHandlers
): () => void {
  let stream: EventStream | undefined
  let isClosed = false
  const close = () => {
    isClosed = true
    stream?.close()
  }
  const fail = () => {
    if (isClosed) return
    close()
    onFailure()
  }

  const open = (token: string | undefined, isRetry: boolean) => {
    let summaries: Summaries = {}
    const onEvent = (name: string, data: string) => {
      if (name === AiSummaryStreamEventType.Error) return fail()
      if (name === AiSummaryStreamEventType.StreamComplete) {
        if (!request.insightTypes.every(type => summaries[type])) return fail()
        close()
        return onComplete(summaries)
      }
      const { insight_type: type, content = '' } = parse(data)
      if (name !== AiSummaryStreamEventType.InsightChunk || !type) return
      summaries = { ...summaries, [type]: (summaries[type] ?? '') + content }
      onText(summaries)
    }
    const onEnd = async (status?: number) => {
      const newToken = status === 401 && !isRetry ? await auth.waitForToken(token) : undefined
      if (isClosed) return
      if (newToken) open(newToken, true)
      else fail()
    }
    const url = `${agentInsightsUrl(locale)}/v1/sse/insight-summaries`
    stream = openEventStream(url, { Authorization: `Bearer ${token}` }, { onEvent, onEnd }, request)
  }
  open(auth.accessToken, false)
  return close
}
