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
  /** The agent's action, such as "feedback_submitted". */
  label: string
  category?: string
  [name: string]: unknown
}

/** Splits flat properties into the groups that analytics expects. */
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

/** Returns a function that sends a screen's event in the background. Errors are ignored. */
export function useScreenEventTracker() {
  const client = useContext(AnalyticsClientContext)
  return useCallback(
    (event: string, properties: EventProperties): void => {
      client?.track(event, toStructuredEvent(properties)).catch(() => undefined)
    },
    [client]
  )
}
