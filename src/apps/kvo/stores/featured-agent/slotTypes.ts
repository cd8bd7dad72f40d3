import type { FeaturedAgentMenu, FeaturedAgentSlot } from './FeaturedAgentSlot'
import { FeaturedAgentTabKeys, NewLaunchesKey } from './keys'

/** The service's names for the types of slots. */
export type SlotType =
  | 'CONDO'
  | 'HDB'
  | 'NEW_LAUNCH'
  | 'COMM'
  | 'CDFA'
  | 'R'
  | 'O'
  | 'I'
  | 'RESIDENTIAL_DISTRICT'
  | 'COMMERCIAL_DISTRICT'
  | 'RESIDENTIAL_AREA'
  | 'COMMERCIAL_AREA'
  | 'OTHER'
  | 'TRANSIT'

interface SlotKind {
  type: SlotType
  /** Field of a booking request that contains the slot's `objectId`, such as "districtCode". */
  identifier: string
  /** Query parameter that finds listings by the slot's `objectId`, such as "district_code". */
  filter?: string
}

type TabKey = string | null | undefined
type Slot = Pick<FeaturedAgentSlot, 'objectId'>

/** Identifies a slot in bookings and in filters for listings. */
export interface SlotIdentifier {
  identifierValue: string
  listingIdentifier: Record<string, string>
  type: string
}

const project = (type: SlotType, filter = 'property_id'): SlotKind => ({ type, identifier: 'propertyId', filter })
const district = (type: SlotType): SlotKind => ({ type, identifier: 'districtCode', filter: 'district_code' })
const area = (type: SlotType): SlotKind => ({ type, identifier: 'areaCode', filter: 'area_code' })

const { Active: _, ...slotTabs } = FeaturedAgentTabKeys

const kinds: Record<(typeof slotTabs)[keyof typeof slotTabs], SlotKind> = {
  [FeaturedAgentTabKeys.Condo]: project('CONDO'),
  [FeaturedAgentTabKeys.Hdb]: project('HDB', 'hdb_estate'),
  [FeaturedAgentTabKeys.NewLaunches]: project('NEW_LAUNCH'),
  [FeaturedAgentTabKeys.CommBuilding]: project('COMM'),
  [FeaturedAgentTabKeys.CondoDistrict]: district('CDFA'),
  [FeaturedAgentTabKeys.RetailDistrict]: district('R'),
  [FeaturedAgentTabKeys.OfficeDistrict]: district('O'),
  [FeaturedAgentTabKeys.IndustrialDistrict]: district('I'),
  [FeaturedAgentTabKeys.ResidentialDistrict]: district('RESIDENTIAL_DISTRICT'),
  [FeaturedAgentTabKeys.CommercialDistrict]: district('COMMERCIAL_DISTRICT'),
  [FeaturedAgentTabKeys.ResidentialArea]: area('RESIDENTIAL_AREA'),
  [FeaturedAgentTabKeys.CommercialArea]: area('COMMERCIAL_AREA'),
  [FeaturedAgentTabKeys.Others]: { type: 'OTHER', identifier: 'typeCode', filter: 'property_id' },
  [FeaturedAgentTabKeys.Mrt]: { type: 'TRANSIT', identifier: 'faEntityId', filter: 'mrt_stations' },
  [FeaturedAgentTabKeys.Transit]: { type: 'TRANSIT', identifier: 'propertyId' }
}

const kindOf = (tabKey: TabKey): SlotKind =>
  kinds[tabKey as keyof typeof kinds] ?? { type: 'CONDO', identifier: 'propertyId' }

export const mapFeaturedAgentType = (tabKey: TabKey): SlotType => kindOf(tabKey).type

export const getIdentifierKey = (tabKey: TabKey): string => kindOf(tabKey).identifier

/** Returns the key in `SlotCollections` for the slots of a tab. */
export const mapTabToListingsDataKey = mapFeaturedAgentType

/** Returns the slot type for a booking. For new launches, the type depends on their section. */
export const typeIdentifier = ({ tabKey, sectionKey }: { tabKey: TabKey; sectionKey?: TabKey }): string =>
  tabKey === FeaturedAgentTabKeys.NewLaunches
    ? sectionKey || NewLaunchesKey.NewLaunchCondo
    : mapFeaturedAgentType(tabKey)

export const slotIdentifier = (tabKey: TabKey, { objectId }: Slot): Record<string, string> => ({
  [getIdentifierKey(tabKey)]: objectId
})

export function getSlotIdentifier(tabKey: TabKey, { objectId }: Slot, sectionKey?: TabKey): SlotIdentifier | undefined {
  const { filter } = kindOf(tabKey)
  if (!filter) return undefined
  return {
    identifierValue: objectId,
    listingIdentifier: { [filter]: objectId },
    type: typeIdentifier({ tabKey, sectionKey })
  }
}

/** Returns the filters that find the agent's listings for a slot. */
export function agentListingsIdentifier(
  tabKey: TabKey,
  slot: Slot,
  sectionKey?: TabKey,
  menus?: readonly FeaturedAgentMenu[] | null
): Record<string, string | string[]> {
  const type = mapFeaturedAgentType(tabKey)
  const groupCodes = menus?.find(menu => menu.featuredAgentType.code === type)?.featuredAgentType.groupCodes
  const { listingIdentifier } = getSlotIdentifier(tabKey, slot, sectionKey) ?? {}
  return { ...listingIdentifier, ...(groupCodes && { property_type: Object.keys(groupCodes) }) }
}

/** Returns the data of a request that switches a slot's notifications on or off. */
export const createNotification = ({
  slotData,
  tabKey,
  sectionKey
}: {
  slotData: Slot
  tabKey: TabKey
  sectionKey?: TabKey
}) => ({ type: typeIdentifier({ tabKey, sectionKey }), objectId: slotData.objectId })
