import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'

/** Props of the tabs about a booked slot. */
export interface ManagedSlot {
  slotData: FeaturedAgentSlot
  /** Featured-agent tab that the slot belongs to. */
  tabKey: string
  /** Group of a new launch; see `NewLaunchesKey`. */
  sectionKey?: string
}
