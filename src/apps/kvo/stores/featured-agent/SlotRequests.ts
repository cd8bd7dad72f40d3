/*
 * Turns calls from the featured-agent store into HTTP requests and returns their promises as they
 * are, so failures and stale responses are left to the caller. The agent ID and locale are read
 * from the two stores on every call, and nothing is cached here. Slot searches, menus, priorities
 * and bookings go through the private `get` and `post`, which share one base address and version.
 * Suggestions, notifications and listings call `NetworkService` directly because they use other
 * addresses.
 */
import { agentListingUrl, agentServiceUrl, bffUrl, rmpWrapperUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { encodeValues } from '../../base/network/encode'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'
import type { AgentListing, FeaturedAgentMenu, PrioritizedListing, Suggestion } from './FeaturedAgentSlot'
import type { RawSlots } from './slotCollections'

export interface SuggestionSearch {
  text: string
  /**
   * Sent as `property_type_group_exclude`. An empty string counts as no exclusion.
   */
  propertyTypeExcluce?: string
  objectType?: string
  includeNewLaunch?: boolean
}

interface SlotsResponse {
  result?: RawSlots | null
}

const version = 'v2'
const limits = { suggestions: 25, listings: 100 }

/** The requests of the featured-agent screens. */
export class SlotRequests {
  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState
  ) {}

  /**
   * Keys in `query` are spread last, so they win over the agent ID, region and locale. Aborting
   * `cancelToken` is up to the caller that created it.
   */
  searchSlots(query: object, cancelToken?: AbortSignal): Promise<SlotsResponse> {
    return this.get('/propertySpecialist/searchPropertySpecialistSlot', { ...this.agentQuery, ...query }, cancelToken)
  }

  bookedSlots(): Promise<SlotsResponse> {
    return this.get('/propertySpecialist/searchPropertySpecialistBooking', this.agentQuery)
  }

  menus(): Promise<{ result?: FeaturedAgentMenu[] | null }> {
    return this.get('/getFeaturedAgentMenus', { region: COUNTRY })
  }

  prioritizedListings(slot: { objectId: string; featuredAgentType: string }) {
    const query = { agentId: this.agentId, ...slot, region: COUNTRY }
    return this.get<{ result?: PrioritizedListing[] | null }>('/getSpecialistPrioritizedListing', query)
  }

  /**
   * The agent ID travels twice: in the URL through `query`, and in the body through `post`.
   */
  prioritizeListing(priority: { listingId: number; typeCode?: string; objectId: string }): Promise<unknown> {
    return this.post(`/postSpecialistPrioritizedListing${this.query}`, priority)
  }

  /** Books, reserves or extends a slot. No other request of this class costs credits. */
  book<T>(action: 'bookSlot' | 'reserveBooking' | 'extendBooking', booking: object): Promise<T> {
    // A reservation gets no query string, so its region is sent only if `booking` contains it. The
    // agent ID still arrives in the body, which `post` adds.
    return this.post(`/propertySpecialist/${action}${action === 'reserveBooking' ? '' : this.query}`, booking)
  }

  suggestions(search: SuggestionSearch): Promise<{ result?: Suggestion[] | null }> {
    const { locale } = this.appStateStore
    const query = {
      keyword: search.text,
      locale,
      limit: limits.suggestions,
      from: 'listing',
      property_type_group_exclude: search.propertyTypeExcluce || undefined,
      object_type: search.objectType || undefined,
      region: COUNTRY,
      include_new_launch: search.includeNewLaunch
    }
    return NetworkService.get(
      `/${COUNTRY}/property-specialist/prefix-search`,
      { data: query },
      null,
      agentServiceUrl(locale)
    )
  }

  /**
   * Both directions send the same body, a list with one notification, and differ only in the path.
   */
  switchNotification(isEnabled: boolean, notification: object): Promise<unknown> {
    return NetworkService.post(
      `/${COUNTRY}/property-specialist/${isEnabled ? 'createNotifications' : 'cancelNotifications'}`,
      { data: { agentId: this.agentId, notifications: [notification] } },
      null,
      agentServiceUrl(this.appStateStore.locale),
      version
    )
  }

  /** Loads the agent's listings for a slot. Listings near a station come from another service. */
  listings(filter: object, station?: string): Promise<{ listings?: AgentListing[] | null }> {
    const { agentId } = this
    const { locale } = this.appStateStore
    const agent = { region: COUNTRY, agent: agentId, agentId }
    // Slot IDs join station codes with "/", but here they are joined with commas: "A1/B2" becomes
    // "A1,B2". This object is built even without a station, hence the `?.`.
    const nearby = { locale, mrt_stations: station?.split('/').join(','), market: 'residential' }
    // With a station, `filter` is ignored entirely. An empty string counts as no station.
    const query = { ...agent, ...(station ? nearby : filter), limit: limits.listings }
    return NetworkService.get(
      station ? '/listing/es/search' : '/listings',
      { data: encodeValues(query) },
      { headers: { 'Content-Type': 'application/json' }, qs: { encode: false } },
      station ? bffUrl(locale) : agentListingUrl(locale)
    )
  }

  private get agentId() {
    // Undefined while the auth store has no data.
    return this.authStore.data?.user.agentId
  }

  private get agentQuery() {
    return { agentId: this.agentId, region: COUNTRY, locale: this.appStateStore.locale }
  }

  private get query(): string {
    return `?region=${COUNTRY}&agentId=${this.agentId}`
  }

  private get<T>(path: string, query: object, cancelToken?: AbortSignal): Promise<T> {
    const address = rmpWrapperUrl(this.appStateStore.locale)
    return NetworkService.get<T>(path, { data: query }, { cancelToken }, address, version)
  }

  private post<T>(path: string, body: object): Promise<T> {
    // An `agentId` in `body` would replace the one from the auth store.
    const data = { agentId: this.agentId, ...body }
    return NetworkService.post<T>(path, { data }, null, rmpWrapperUrl(this.appStateStore.locale), version)
  }
}
