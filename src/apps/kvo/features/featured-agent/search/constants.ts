import type { TextId } from '../../../base/texts/Texts'
import { FeaturedAgentTabKeys, FeaturedAgentTypes } from '../../../stores/featured-agent/keys'

export const PHONE_MAX_VISIBLE_SUGGESTIONS = 5
export const TABLET_MAX_VISIBLE_SUGGESTIONS = 10
/** Minimum width of a tablet's screen. */
export const TABLET_WIDTH = 768

/** Tabs whose search suggestions don't mention a district, because the suggestions are districts themselves. */
export const SUGGESTION_EXCLUDE_DISTRICT_INFO_TABS: readonly string[] = [
  FeaturedAgentTabKeys.CondoDistrict,
  FeaturedAgentTabKeys.OfficeDistrict,
  FeaturedAgentTabKeys.RetailDistrict,
  FeaturedAgentTabKeys.IndustrialDistrict
]

export const MAP_FA_TYPE_TO_DESCRIPTION_ID: Partial<Record<string, TextId>> = {
  [FeaturedAgentTypes.Expat]: 'featured_agent.expat_slot_description',
  [FeaturedAgentTypes.Lux]: 'featured_agent.luxury_slot_description',
  [FeaturedAgentTypes.Land]: 'featured_agent.landed_slot_description'
}
