import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import { NOOP } from '../../base/constants/common'
import { discardResponses, runRequest } from '../../base/network/runRequest'
import type { FeaturedAgent } from './FeaturedAgent'
import type { FeaturedAgentMenu, FeaturedAgentSlot } from './FeaturedAgentSlot'
import type { FailureCallback } from './failures'
import { FeaturedAgentTabKeys, type ListingPriorityTabKey, ListingPriorityTabKeys } from './keys'
import { getActiveTabData } from './slotCollections'
import { getPrioritizedListingIds, includesId } from './slots'
import { agentListingsIdentifier, getSlotIdentifier, typeIdentifier } from './slotTypes'

interface ManagedSlot {
  slotData: FeaturedAgentSlot
  tabKey: string
  sectionKey?: string
}

/** Loads the agent's listings that can be prioritized in the slot. */
export async function fetchAgentListings(
  this: FeaturedAgent,
  {
    slotData,
    tabKey,
    sectionKey,
    featuredAgentMenuData
  }: ManagedSlot & { featuredAgentMenuData?: readonly FeaturedAgentMenu[] | null },
  successCallback: () => unknown = NOOP,
  failureCallback: FailureCallback = NOOP
): Promise<void> {
  const station = tabKey === FeaturedAgentTabKeys.Mrt ? slotData.objectId : undefined
  const filter = agentListingsIdentifier(tabKey, slotData, sectionKey, featuredAgentMenuData)
  await runRequest({
    target: [this, 'propertyListings'],
    send: () => this.requests.listings(filter, station),
    write: ({ listings }) => {
      this.propertyListings = listings ?? []
    },
    loading: this.loading('agentListingsFetchInfo'),
    log: 'Error while fetching property listings',
    onSuccess: () => successCallback(),
    onFailure: error => failureCallback(error)
  })
}

/** Loads the slot's prioritized listings, which are shown first. */
export async function fetchPrioritizedListings(
  this: FeaturedAgent,
  { slotData, tabKey, sectionKey }: ManagedSlot,
  successCallback: () => unknown = NOOP,
  failureCallback: FailureCallback = NOOP
): Promise<void> {
  const { objectId } = slotData
  const featuredAgentType = typeIdentifier({ tabKey, sectionKey })
  await runRequest({
    target: [this, 'prioritizedListings'],
    send: () => this.requests.prioritizedListings({ objectId, featuredAgentType }),
    write: ({ result }) => {
      const prioritized = (result ?? []).filter(({ typeCode }) => typeCode === featuredAgentType)
      this.prioritizedListings = prioritized
      this.prioritizedListingIds = {
        [ListingPriorityTabKeys.Sale]: getPrioritizedListingIds(prioritized, ListingPriorityTabKeys.Sale),
        [ListingPriorityTabKeys.Rent]: getPrioritizedListingIds(prioritized, ListingPriorityTabKeys.Rent)
      }
      for (const [listingType, listingIds] of Object.entries(this.prioritizedListingIds)) {
        rememberPriority(this, { featuredAgentType, objectId, listingType, listingIds: listingIds ?? [] })
      }
    },
    loading: this.loading('prioritizedListingsFetchInfo'),
    log: 'Error while fetching prioritized listings',
    onSuccess: () => successCallback(),
    onFailure: error => failureCallback(error)
  })
}

interface Priority {
  slotData: FeaturedAgentSlot
  /** Listing type: sale or rent. Each type has its own prioritized listing in the slot. */
  tabKey: ListingPriorityTabKey
  listingId: number | null | undefined
  prevListingId?: number | null
  /** Key of the tab that lists the slot, from `FeaturedAgentTabKeys`. */
  parentTabKey: string
  sectionKey?: string
}

/** Prioritizes a listing, so that it is shown first in the slot. */
export async function changeListingPriority(
  this: FeaturedAgent,
  { slotData, tabKey, listingId, prevListingId, parentTabKey, sectionKey }: Priority,
  successCallback: () => unknown = NOOP,
  failureCallback: FailureCallback = NOOP
): Promise<void> {
  if (!listingId) return void (await failureCallback())
  const typeCode = getSlotIdentifier(parentTabKey, slotData, sectionKey)?.type
  await runRequest({
    target: [this, 'priority', tabKey],
    showsLoader: true,
    send: () =>
      sendChangeOrThrow({
        send: () => this.requests.prioritizeListing({ listingId, typeCode, objectId: slotData.objectId }),
        isDone: async () => {
          const featuredAgentType = typeIdentifier({ tabKey: parentTabKey, sectionKey })
          const slot = { objectId: slotData.objectId, featuredAgentType }
          const { result } = await this.requests.prioritizedListings(slot)
          return includesId(getPrioritizedListingIds(result, tabKey), listingId)
        }
      }),
    write: () => {
      const changed = [prevListingId ?? listingId, listingId]
      const others = (this.prioritizedListingIds[tabKey] ?? []).filter(id => !includesId(changed, id))
      this.prioritizedListingIds = { ...this.prioritizedListingIds, [tabKey]: [...others, listingId] }
      const featuredAgentType = typeIdentifier({ tabKey: parentTabKey, sectionKey })
      const { objectId } = slotData
      rememberPriority(this, { featuredAgentType, objectId, listingType: tabKey, listingIds: [listingId] })
    },
    log: 'Error while changing listing priority',
    onSuccess: () => successCallback(),
    onFailure: error => failureCallback(error)
  })
}

/** The listings of one type that come first on a slot. */
export interface KnownPriority {
  featuredAgentType: string
  objectId: string
  listingType: string
  listingIds: readonly number[]
}

function rememberPriority(store: FeaturedAgent, priority: KnownPriority) {
  const isOther = ({ featuredAgentType, objectId, listingType }: KnownPriority) =>
    featuredAgentType !== priority.featuredAgentType ||
    objectId !== priority.objectId ||
    listingType !== priority.listingType
  store.knownPriorities = [...store.knownPriorities.filter(isOther), priority]
}

/** Removes the known priorities of slots that aren't among the agent's bookings any more. */
export function forgetEndedSlots(store: FeaturedAgent) {
  const booked = new Set(
    getActiveTabData(store.bookingData).flatMap(({ data }) => data.flat().map(slot => slot.objectId))
  )
  store.knownPriorities = store.knownPriorities.filter(({ objectId }) => booked.has(objectId))
}

/** Ignores pending responses for the previous slot. */
export function discardPriorities(store: FeaturedAgent) {
  discardResponses(store, 'propertyListings')
  discardResponses(store, 'prioritizedListings')
  for (const tabKey of Object.values(ListingPriorityTabKeys)) discardResponses(store, 'priority', tabKey)
}
