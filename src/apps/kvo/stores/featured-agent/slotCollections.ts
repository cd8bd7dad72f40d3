import { getIsSlotActive } from './bookings'
import type { FeaturedAgentSlot } from './FeaturedAgentSlot'
import { FeaturedAgentTabKeys, NewLaunchesKey } from './keys'
import { mapTabToListingsDataKey, type SlotType } from './slotTypes'

type NewLaunches = Record<string, FeaturedAgentSlot[]>

/** Slots by type. `NEW_LAUNCH` is an empty array, or an array with one object that contains the slots by section. */
export type SlotCollections = Record<Exclude<SlotType, 'NEW_LAUNCH'>, FeaturedAgentSlot[]> & {
  NEW_LAUNCH: NewLaunches[]
}

interface Entry<T> {
  data?: T | null
}
type Groups = Record<string, Entry<FeaturedAgentSlot[]> | null>

/** Slots in the service's format. */
export type RawSlots = { [Type in SlotType]?: Entry<Type extends 'NEW_LAUNCH' ? Groups : FeaturedAgentSlot[]> | null }

const noSlots: SlotCollections = {
  HDB: [],
  NEW_LAUNCH: [],
  R: [],
  O: [],
  I: [],
  OTHER: [],
  COMM: [],
  CDFA: [],
  TRANSIT: [],
  CONDO: [],
  RESIDENTIAL_DISTRICT: [],
  RESIDENTIAL_AREA: [],
  COMMERCIAL_DISTRICT: [],
  COMMERCIAL_AREA: []
}

export function processNewLaunchData({ data }: Entry<Groups>): NewLaunches[] {
  const groups = Object.entries(data ?? {}).map(([key, group]) => [key, group?.data ?? []] as const)
  return groups.length > 0 ? [Object.fromEntries(groups)] : []
}

export function mapSlotItems(result: RawSlots | null | undefined): SlotCollections {
  const listOf = (type: SlotType) =>
    type === 'NEW_LAUNCH' ? processNewLaunchData(result?.NEW_LAUNCH ?? {}) : (result?.[type]?.data ?? [])
  const types = Object.keys(noSlots) as SlotType[]
  return Object.fromEntries(types.map(type => [type, listOf(type)])) as unknown as SlotCollections
}

/** Returns all slots of a type. For new launches, these are the slots of all sections. */
export const slotsOfType = (collections: SlotCollections, type: SlotType): FeaturedAgentSlot[] =>
  type === 'NEW_LAUNCH' ? collections.NEW_LAUNCH.flatMap(groups => Object.values(groups).flat()) : collections[type]

export const findSlotIndex = (
  slots: readonly FeaturedAgentSlot[] | null | undefined,
  objectId: string | null | undefined
): number => (objectId && slots ? slots.findIndex(slot => slot.objectId === objectId) : -1)

const replaceIn = (slots: FeaturedAgentSlot[], slot: FeaturedAgentSlot): FeaturedAgentSlot[] =>
  slots.map(each => (each.objectId === slot.objectId ? slot : each))

/** Replaces a slot in the collections with its newer version, if they contain the slot. */
export function withSlot<C extends SlotCollections | null>(collections: C, type: SlotType, slot: FeaturedAgentSlot): C {
  if (!collections || findSlotIndex(slotsOfType(collections, type), slot.objectId) < 0) return collections
  const list =
    type === 'NEW_LAUNCH'
      ? collections.NEW_LAUNCH.map(groups =>
          Object.fromEntries(Object.entries(groups).map(([key, slots]) => [key, replaceIn(slots, slot)]))
        )
      : replaceIn(collections[type], slot)
  return { ...collections, [type]: list }
}

/** Order in which the agent's own slots are listed, after those of new launches. */
const activeTabKeys = [
  FeaturedAgentTabKeys.Condo,
  FeaturedAgentTabKeys.Hdb,
  FeaturedAgentTabKeys.CommBuilding,
  FeaturedAgentTabKeys.CondoDistrict,
  FeaturedAgentTabKeys.RetailDistrict,
  FeaturedAgentTabKeys.OfficeDistrict,
  FeaturedAgentTabKeys.IndustrialDistrict,
  FeaturedAgentTabKeys.ResidentialDistrict,
  FeaturedAgentTabKeys.ResidentialArea,
  FeaturedAgentTabKeys.CommercialDistrict,
  FeaturedAgentTabKeys.CommercialArea,
  FeaturedAgentTabKeys.Mrt,
  FeaturedAgentTabKeys.Others
]

/** Converts "CONDO" or "COMM", the sections of new launches in responses, to the key that screens use. */
export const mapNewLaunchesKey = (group: string): string =>
  group === 'COMM' ? NewLaunchesKey.NewLaunchCommBuilding : NewLaunchesKey.NewLaunchCondo

interface Section {
  /** Key of a tab, or of a section of new launches. */
  key: string
  /** A single row that contains all slots. */
  data: FeaturedAgentSlot[][]
}

/** Returns the agent's own slots by type. */
export function getActiveTabData(collections: SlotCollections | null | undefined): Section[] {
  if (!collections) return []
  const newLaunches = collections.NEW_LAUNCH.flatMap(groups => Object.entries(groups))
    .filter(([, slots]) => slots.length > 0)
    .map(([group, slots]) => ({ key: mapNewLaunchesKey(group), data: [slots.filter(getIsSlotActive)] }))
  const others = activeTabKeys.flatMap((key): Section[] => {
    const slots = slotsOfType(collections, mapTabToListingsDataKey(key)).filter(getIsSlotActive)
    return slots.length > 0 ? [{ key, data: [slots] }] : []
  })
  return [...newLaunches, ...others]
}
