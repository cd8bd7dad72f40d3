import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { FeaturedAgentTabKeys, NewLaunchesKey } from '../../../stores/featured-agent/keys'
import {
  getActiveTabData,
  mapNewLaunchesKey,
  type SlotCollections,
  slotsOfType
} from '../../../stores/featured-agent/slotCollections'
import { mapTabToListingsDataKey } from '../../../stores/featured-agent/slotTypes'

interface SlotSection {
  /** Key of a tab, or of a group of new launches. */
  key: string
  slots: FeaturedAgentSlot[]
}

/** Returns the loaded slots of a tab by section, without empty sections. */
export function slotSections(collections: SlotCollections | null, tabKey: string): SlotSection[] {
  if (!collections) return []
  const all = (): SlotSection[] => {
    if (tabKey === FeaturedAgentTabKeys.Active) {
      return getActiveTabData(collections).map(({ key, data }) => ({ key, slots: data.flat() }))
    }
    if (tabKey === FeaturedAgentTabKeys.NewLaunches) {
      const groups = collections.NEW_LAUNCH.flatMap(group => Object.entries(group))
      return groups.map(([group, slots]) => ({ key: mapNewLaunchesKey(group), slots }))
    }
    return [{ key: tabKey, slots: slotsOfType(collections, mapTabToListingsDataKey(tabKey)) }]
  }
  return all().filter(({ slots }) => slots.length > 0)
}

const newLaunches: readonly string[] = Object.values(NewLaunchesKey)

/** Returns a section's tab and, for new launches (new developments), its group. */
export const keysOfSection = (key: string) =>
  newLaunches.includes(key)
    ? { tabKey: FeaturedAgentTabKeys.NewLaunches, sectionKey: key }
    : { tabKey: key, sectionKey: '' }
