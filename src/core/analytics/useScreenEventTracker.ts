import { useCallback, useContext } from 'react'
import { AnalyticsClientContext } from './AnalyticsClientContext'

const commonProperties = new Set([
  'accountType',
  'agentId',
  'language',
  'listing_status',
  'listing_id',
  'packageType',
  'pageType',
  'platform',
  'region',
  'umstId'
])

export interface EventProperties {
  /** What the agent did. */
  label: string
  category?: string
  [name: string]: unknown
}

/** Sorts flat properties into the form in which events are analysed. */
export function toStructuredEvent({ label, category, ...properties }: EventProperties) {
  const eventData: Record<string, unknown> = {}
  const metaData: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(properties)) {
    if (value === null || value === undefined) continue
    const group = commonProperties.has(name) ? metaData : eventData
    group[name] = value
  }
  return {
    action: label,
    ...(category && { category }),
    ...(Object.keys(eventData).length > 0 && { eventData }),
    ...(Object.keys(metaData).length > 0 && { metaData })
  }
}

/** Gives a function that sends an event of the screen. Nobody waits for it, and it never fails. */
export function useScreenEventTracker() {
  const client = useContext(AnalyticsClientContext)
  return useCallback(
    (event: string, properties: EventProperties): void => {
      client?.track(event, toStructuredEvent(properties)).catch(() => undefined)
    },
    [client]
  )
}
