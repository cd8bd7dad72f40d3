import type { InsightType } from '../base/constants/insightType'
import type { AppStore } from './AppStore'
import type { AdProduct, Listing } from './listings/Listing'

/** The stores that come with the signed-in part, by their names in the root store. Whoever has one adds it. */
// biome-ignore lint/suspicious/noEmptyInterface: extended where the stores are declared
export interface Stores {}

/** What the app's frame asks of stores whose features may be missing. The real ones have to fulfil it. */
export interface ExpectedStores {
  listings: {
    isMultiselectMode: boolean
    reread(listingId: number | string): Promise<boolean>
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

/** How the root store looks after a store. */
interface Keeping<S> {
  /** Keeps what it holds when the agent signs out. */
  outlivesSignOut?: true
  /** How it is emptied, if not by its own `clear`. */
  clear?: (store: S) => void
  /** Its record, and the fields that are restored from there and saved at every change. */
  record?: string
  fields?: Fields<S> | ((store: S) => Fields<S>)
}

/** Every store is emptied when the agent signs out, unless it says otherwise. */
export type Care<S> = Keeping<S> &
  (S extends { clear(): void } ? object : { outlivesSignOut: true } | { clear: (store: S) => void })

/** A store whose script runs when somebody first reads it. */
export type LateStore<S> = Care<S> & {
  /** Requires its script by itself, so that nothing of it runs before. Other stores that it needs are read here. */
  make: (root: AppStore) => S
}

type Expected<K> = K extends keyof ExpectedStores ? ExpectedStores[K] : object

export type LateStores = { [K in keyof Stores]?: LateStore<Stores[K] & Expected<K>> }
