import { useState } from 'react'
import { getDurationTabs } from '../../../stores/featured-agent/bookingTabs'
import { useStore } from '../../../stores/StoreProvider'

/** For how long this agent can book. For observers. */
export function useDurations() {
  const { data } = useStore().features
  return getDurationTabs({
    shouldExclude180: data['180days-booking-period'],
    shouldExclude90: data['90days-booking-period'],
    shouldExclude30: data['30days-booking-period']
  })
}

/** For how long the agent wants to book. The shortest comes first to mind: its price stands on the cards. There may be none. */
export function useChosenDuration() {
  const tabs = useDurations() ?? []
  const [chosen, setIndex] = useState<number>()
  const index = chosen ?? Math.max(tabs.length - 1, 0)
  return { index, setIndex, durationTabKey: tabs[index]?.tabKey }
}
