import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'

/** Props of the tabs with a booked slot's details. */
export interface ManagedSlot {
  slotData: FeaturedAgentSlot
  /** Featured-agent tab that the slot belongs to. */
  tabKey: string
  /** Group of a slot for new developments (a `NewLaunchesKey`). Undefined for other slots. */
  sectionKey?: string
}
