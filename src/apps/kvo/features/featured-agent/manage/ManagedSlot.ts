import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'

/** What the tabs of a booked slot are about. */
export interface ManagedSlot {
  slotData: FeaturedAgentSlot
  /** The tab of the slot. */
  tabKey: string
  /** The group of a new launch. */
  sectionKey?: string
}
