import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { useMemo } from 'react'
import { Platform } from 'react-native'

/** Places in the app where agents can open Quarlo. */
export const QuarloEventLocation = { ToolsTab: 'tools_tab', InsightsMenu: 'insights_menu' } as const
export type QuarloEventLocation = (typeof QuarloEventLocation)[keyof typeof QuarloEventLocation]

const QUARLO_EVENT = 'quarlo'

/** Returns a tracking function for each analytics event of the agent. */
export function useQuarloAnalytics(agentId: string | number | undefined) {
  const track = useScreenEventTracker()
  return useMemo(
    () => ({
      trackEntryClick: (location: QuarloEventLocation) =>
        track(QUARLO_EVENT, {
          label: 'click_quarlo_entry',
          category: QUARLO_EVENT,
          platform: Platform.OS,
          event_location: location,
          agent_id: agentId
        })
    }),
    [agentId, track]
  )
}
