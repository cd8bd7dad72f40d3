import type { InsightType } from '../base/constants/insightType'
import type { AppStore } from './AppStore'
import type { AdProduct, Listing } from './listings/Listing'

/** Stores for signed-in agents, by their names in the root store. Modules with a store extend this interface. */
// biome-ignore lint/suspicious/noEmptyInterface: extended where the stores are declared
export interface Stores {}

/** Stores that may be missing in this build, with the members that shared code uses. The real stores must match. */
export interface ExpectedStores {
  listings: {
    isMultiselectMode: boolean
    reloadListing(listingId: number | string): Promise<boolean>
    amend(ids: readonly (number | string)[], changes: Partial<Listing>): void
    amendProduct(id: number | string, productType: string, changes: Partial<AdProduct>): void
    fetchListing(options: { isUpdate: boolean; isOrderKept?: boolean }): unknown
    clear(): void
  }
  leads: {
    isDeeplink: boolean
    isCounted: boolean
    totalLeads: number
    unreadLeadCount: number
    fetchLeadCount(): unknown
  }
  marketWatchService: { totalUnreadNotificationsCount: number; getUnreadNotificationsCount(): unknown }
  filterViewModel: { searchCriteria?: { setAutoSuggestionItem(place: object): void } }
  downloadLeadsService: { downloadToken: string | undefined }
  featuredAgent: { updateTabsConfigData(): void }
  scoutvaleStore: { clear(): void; resetSearch(): void; clearSelectedLocation(): void }
  unitInsightsData: { setInsightType(type: InsightType): void }
}

type Fields<S> = readonly (keyof S & string)[]

/** Options for saving a store's data, and for clearing the store when the agent signs out. */
interface LifetimeOptions<S> {
  /** Keeps the store's data when the agent signs out. */
  outlivesSignOut?: true
  /** Clears the store. Defaults to its own `clear`. */
  clear?: (store: S) => void
  /** Storage key of the fields below, which are restored at the start and saved after every change. */
  record?: string
  fields?: Fields<S> | ((store: S) => Fields<S>)
}

/** Every store is cleared when the agent signs out, unless `outlivesSignOut` is set. */
export type StoreLifetime<S> = LifetimeOptions<S> &
  (S extends { clear(): void } ? object : { outlivesSignOut: true } | { clear: (store: S) => void })

/** A store whose module is only loaded on first use. */
export type LazyStore<S> = StoreLifetime<S> & {
  /** Creates the store. Must `require` the store's module itself, so that the module isn't loaded earlier. */
  make: (root: AppStore) => S
}

type Expected<K> = K extends keyof ExpectedStores ? ExpectedStores[K] : object

export type LazyStores = { [K in keyof Stores]?: LazyStore<Stores[K] & Expected<K>> }
