import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import { Keyboard } from 'react-native'
import { NOOP } from '../../base/constants/common'
import { discardResponses, runRequest } from '../../base/network/runRequest'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'
import type { Payments } from '../credits/Payments'
import type { Features } from '../Features'
import { observeAll } from '../observeAll'
import { bookSlot, extendSlot, reserveSlot } from './bookingActions'
import type {
  AgentListing,
  FeaturedAgentMenu,
  FeaturedAgentSlot,
  PrioritizedListing,
  Suggestion
} from './FeaturedAgentSlot'
import type { FailureCallback } from './failures'
import { FeaturedAgentTabKeys, type ListingPriorityTabKey } from './keys'
import {
  changeListingPriority,
  discardPriorities,
  fetchAgentListings,
  fetchPrioritizedListings,
  forgetEndedSlots,
  type KnownPriority
} from './priorityActions'
import { SlotRequests, type SuggestionSearch } from './SlotRequests'
import { type SlotSearch, searchPropertySlot, searchQuery, searchSuggestions } from './searchActions'
import { findSlotIndex, mapSlotItems, type SlotCollections, slotsOfType, withSlot } from './slotCollections'
import { createNotification, mapFeaturedAgentType, mapTabToListingsDataKey, type SlotType } from './slotTypes'
import { getTabsConfig, isSGConfig } from './tabs'

interface FetchInfo {
  isLoading: boolean
  isLoaded: boolean
}

type FetchInfos = 'listingFetchInfo' | 'bookingFetchInfo' | 'agentListingsFetchInfo' | 'prioritizedListingsFetchInfo'

interface SelectedSlot {
  slotData: FeaturedAgentSlot
  tabKey: string
  /** Section of a new launch: condominiums or commercial buildings. See `NewLaunchesKey`. */
  sectionKey?: string
}

const initialFetchInfo: FetchInfo = { isLoading: true, isLoaded: false }
const idle: FetchInfo = { isLoading: false, isLoaded: false }
const noSearch = { ...idle, isSearching: false }
const noPriorities: Record<ListingPriorityTabKey, number[] | null> = { SALE: null, RENT: null }

/**
 * Slots that feature an agent for a project, an area or a station: those that the agent has booked, and those on offer.
 */
export class FeaturedAgent {
  activeTabIndex = 0
  tabsConfig: ReturnType<FeaturedAgent['tabsForFeatures']>

  bookingData: SlotCollections | null = null
  listingData: SlotCollections | null = null
  /** Slots offered in a listing's rank dialog, by `objectId`. Station slots are also stored by `transitId`. */
  listingDataByProperty: Record<string, FeaturedAgentSlot> = {}
  searchData: SlotCollections | null = null
  searchPropertyData: SlotSearch | null = null
  suggestionsData: Suggestion[] | null = null
  searchText = ''
  featuredAgentMenuData: FeaturedAgentMenu[] | null = null
  /** Despite the name, true once the agent has booked a slot for a new launch, or changed its notifications. */
  loadedNewLaunchData = false
  /** Whether the tab for extending a booking has a red dot, by slot. Set to false when the agent opens the tab. */
  extensionRedDotIndicatorStatus: Record<string, boolean> = {}

  // The next three fields belong to the slot that the agent is managing.
  propertyListings: AgentListing[] | null = null
  prioritizedListings: PrioritizedListing[] | null = null
  prioritizedListingIds = noPriorities

  /** The priorities of all slots that the agent has managed or booked since signing in. */
  knownPriorities: readonly KnownPriority[] = []

  listingFetchInfo = initialFetchInfo
  bookingFetchInfo = initialFetchInfo
  searchPropertyFetchInfo = noSearch
  suggestionsFetchInfo = idle
  agentListingsFetchInfo = initialFetchInfo
  prioritizedListingsFetchInfo = initialFetchInfo
  fetchListingSlotsCancelToken: AbortController | null = null

  readonly requests: SlotRequests
  /** Key of the tab whose slots are in `listingData`. */
  private listedTabKey: string | undefined = undefined

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    readonly features: Features,
    readonly payments: Payments
  ) {
    this.requests = new SlotRequests(authStore, appStateStore)
    this.tabsConfig = this.tabsForFeatures()
    observeAll(this)
  }

  searchQuery = searchQuery.bind(this)
  searchPropertySlot = searchPropertySlot.bind(this)
  searchSuggestions = searchSuggestions.bind(this)
  bookSlot = bookSlot.bind(this)
  reserveSlot = reserveSlot.bind(this)
  extendSlot = extendSlot.bind(this)
  fetchAgentListings = fetchAgentListings.bind(this)
  fetchPrioritizedListings = fetchPrioritizedListings.bind(this)
  changeListingPriority = changeListingPriority.bind(this)

  get isListingPriorityTabLoading(): boolean {
    return this.agentListingsFetchInfo.isLoading || this.prioritizedListingsFetchInfo.isLoading
  }

  /** Updates the list of tabs after the feature flags have changed. The open tab stays open if it still exists. */
  updateTabsConfigData() {
    const shown = this.tabsConfig.TABS[this.activeTabIndex]
    this.tabsConfig = this.tabsForFeatures()
    const index = this.tabsConfig.TABS.findIndex(({ tabKey }) => tabKey === shown?.tabKey)
    this.activeTabIndex = Math.max(index, 0)
  }

  changeIndex(index: number) {
    Keyboard.dismiss()
    const tab = this.tabsConfig.TABS[index]
    if (index === 0) void this.fetchBookingSlots()
    else if (tab) this.fetchSlots(tab.tabKey)
    this.clearSearch()
    this.searchText = ''
    this.activeTabIndex = index
  }

  fetchSlots(tabKey: string, mode?: 'listing' | 'booking') {
    const includesOwnSlots = this.activeTabIndex === 0 && isSGConfig
    if (mode !== 'booking') void this.fetchListingSlots(tabKey)
    if (mode === 'booking' || (!mode && includesOwnSlots)) void this.fetchBookingSlots()
    if (mode === 'listing') this.loadedNewLaunchData = false
  }

  /** Despite its name, reloads all slots in the store. Call this after a slot of a new launch has changed. */
  fetchNewLaunchData() {
    if (this.bookingData) void this.fetchBookingSlots()
    if (this.searchData) void this.searchPropertySlot()
    if (this.listingData) void this.fetchListingSlots(this.listedTabKey)
  }

  /**
   * Loads the slots of a tab. Resolves to false on failure. With a single ID in `objectIds`, or for stations near a
   * listing (`Transit`, which has no tab), loads the slots for a listing's rank dialog instead.
   */
  async fetchListingSlots(tabKey?: string, objectIds: readonly string[] = []): Promise<boolean> {
    const isForRank = objectIds.length === 1 || tabKey === FeaturedAgentTabKeys.Transit
    const featuredAgentType = mapFeaturedAgentType(tabKey)
    if (!isForRank && tabKey !== this.listedTabKey) {
      this.listedTabKey = tabKey
      // Null means "not loaded". With the previous tab's slots, a failed request would look like a tab without slots.
      this.listingData = null
    }
    const source = new AbortController()
    this.fetchListingSlotsCancelToken = source
    const isLoaded = await runRequest({
      target: isForRank ? [this, 'property', featuredAgentType, ...objectIds] : [this, 'listingData'],
      send: () =>
        this.requests.searchSlots({ featuredAgentType, objectIds: objectIds.join(', ') || undefined }, source.signal),
      write: ({ result }) => {
        const slots = mapSlotItems(result)
        if (isForRank) this.storeByProperty(slotsOfType(slots, featuredAgentType), objectIds)
        else this.listingData = slots
      },
      loading: isForRank ? undefined : this.loading('listingFetchInfo'),
      log: 'Error while fetching featured agent listing slots'
    })
    if (this.fetchListingSlotsCancelToken === source) this.fetchListingSlotsCancelToken = null
    return isLoaded
  }

  async fetchBookingSlots(): Promise<void> {
    await runRequest({
      target: [this, 'bookingData'],
      send: () => this.requests.bookedSlots(),
      write: ({ result }) => {
        this.bookingData = mapSlotItems(result)
        forgetEndedSlots(this)
      },
      loading: this.loading('bookingFetchInfo'),
      log: 'Error while fetching featured agent booking slots'
    })
  }

  getSearchSuggestions(search: SuggestionSearch): Promise<{ result?: Suggestion[] | null }> {
    return this.requests.suggestions(search)
  }

  /** Clears the results and the loading states, but not the text in the search field. */
  clearSearch() {
    discardResponses(this, 'searchData')
    discardResponses(this, 'suggestionsData')
    this.searchData = null
    this.suggestionsData = null
    this.searchPropertyFetchInfo = noSearch
    this.suggestionsFetchInfo = idle
  }

  /**
   * Reloads a slot, updates all its copies in the store, and passes it to the callback. Passes null if the slot's tab
   * doesn't exist.
   */
  async updateSlotData(
    { slotData, tabKey }: Pick<SelectedSlot, 'slotData' | 'tabKey'>,
    successCallback: (slot: FeaturedAgentSlot | null) => unknown = NOOP,
    failureCallback: FailureCallback = NOOP
  ): Promise<void> {
    const hasTab = this.tabsConfig.TABS.some(each => each.tabKey === tabKey)
    if (hasTab) await this.reloadSlot(slotData, tabKey, successCallback, failureCallback)
    else await successCallback(null)
  }

  /** Reloads a slot. Resolves to false on failure. */
  reloadSlot(
    { objectId }: FeaturedAgentSlot,
    tabKey: string,
    successCallback: (slot: FeaturedAgentSlot | null) => unknown = NOOP,
    failureCallback: FailureCallback = NOOP
  ): Promise<boolean> {
    const dataKey = mapTabToListingsDataKey(tabKey)
    const find = (slots: SlotCollections) => {
      const ofType = slotsOfType(slots, dataKey)
      return ofType[findSlotIndex(ofType, objectId)] ?? null
    }
    return runRequest({
      target: [this, 'slot', dataKey, objectId],
      send: async () => {
        const { result } = await this.requests.searchSlots({ featuredAgentType: dataKey, objectIds: objectId })
        return find(mapSlotItems(result))
      },
      write: newSlotData => newSlotData && this.mergedNewSlotData({ newSlotData, dataKey }),
      log: 'Error while updating slot',
      onSuccess: successCallback,
      onFailure: error => failureCallback(error)
    })
  }

  /** Replaces all copies of a slot in the store with its new version. */
  mergedNewSlotData({ newSlotData, dataKey }: { newSlotData: FeaturedAgentSlot; dataKey: SlotType }) {
    if (this.activeTabIndex === 0) this.bookingData = withSlot(this.bookingData, dataKey, newSlotData)
    this.searchData = withSlot(this.searchData, dataKey, newSlotData)
    this.listingData = withSlot(this.listingData, dataKey, newSlotData)
    // Compare the type, too, because objects of different types can have the same ID.
    const isOlder = ({ objectId, faTypeLabel }: FeaturedAgentSlot) =>
      objectId === newSlotData.objectId && faTypeLabel === newSlotData.faTypeLabel
    const existing = Object.entries(this.listingDataByProperty)
    if (existing.some(([, slot]) => isOlder(slot))) {
      const updated = existing.map(([id, slot]) => [id, isOlder(slot) ? newSlotData : slot])
      this.listingDataByProperty = Object.fromEntries(updated)
    }
  }

  async toggleNotification(
    { isEnabled, ...slot }: SelectedSlot & { isEnabled: boolean },
    successCallback: () => unknown = NOOP,
    failureCallback: FailureCallback = NOOP
  ): Promise<void> {
    await runRequest({
      send: () =>
        sendChangeOrThrow({
          send: () => this.requests.switchNotification(isEnabled, createNotification(slot)),
          isDone: async () => {
            let isOn: boolean | undefined
            await this.reloadSlot(slot.slotData, slot.tabKey, found => {
              isOn = found?.hasNotificationEnabled === true
            })
            return isOn === undefined ? undefined : isOn === isEnabled
          }
        }),
      log: 'Error while toggle notification',
      onSuccess: () => successCallback(),
      onFailure: error => failureCallback(error)
    })
  }

  async fetchFeaturedAgentTypes(): Promise<void> {
    await runRequest({
      target: [this, 'featuredAgentMenuData'],
      send: () => this.requests.menus(),
      write: ({ result }) => {
        this.featuredAgentMenuData = result ?? null
      },
      log: 'Error while fetching feature agent types'
    })
  }

  /** Clears the data of the managed slot, before another one is managed. */
  clearManageData() {
    discardPriorities(this)
    this.propertyListings = null
    this.prioritizedListings = null
    this.prioritizedListingIds = noPriorities
    this.agentListingsFetchInfo = initialFetchInfo
    this.prioritizedListingsFetchInfo = initialFetchInfo
  }

  clear() {
    this.fetchListingSlotsCancelToken?.abort('canceled due to logout')
    this.fetchListingSlotsCancelToken = null
    discardResponses(this)
    this.activeTabIndex = 0
    this.bookingData = null
    this.listingData = null
    this.listedTabKey = undefined
    this.listingDataByProperty = {}
    this.loadedNewLaunchData = false
    this.bookingFetchInfo = initialFetchInfo
    this.listingFetchInfo = initialFetchInfo
    this.clearSearch()
    this.searchText = ''
    this.searchPropertyData = null
    this.clearManageData()
    this.knownPriorities = []
    this.extensionRedDotIndicatorStatus = {}
    this.featuredAgentMenuData = null
  }

  /** Returns a `loading` callback for `runRequest` that updates the named fetch info. */
  loading(name: FetchInfos) {
    return (isLoading: boolean) => {
      this[name] = { isLoading, isLoaded: !isLoading }
    }
  }

  private tabsForFeatures() {
    const { TABS_CONFIG, ROUTES } = getTabsConfig({
      isMRTAvailable: this.features.data?.['mrt-featured-agent'] !== false
    })
    return { TABS: TABS_CONFIG, ROUTES }
  }

  private storeByProperty(slots: readonly FeaturedAgentSlot[], objectIds: readonly string[]) {
    const stations = slots.flatMap(slot =>
      slot.transitId ? [slot.objectId, slot.transitId].map(id => [id, slot]) : []
    )
    const [onlySlot] = slots
    const found = stations.length > 0 ? stations : onlySlot && objectIds.length === 1 ? [[objectIds[0], onlySlot]] : []
    this.listingDataByProperty = { ...this.listingDataByProperty, ...Object.fromEntries(found) }
  }
}
