import { makeAutoObservable } from 'mobx'
import type { ListingId } from '../../../stores/listings/Listing'

/** What is open of the listings' cards. The list draws a card again for another listing, so none keeps that itself. */
export class ListingCards {
  readonly expanded = new Set<string>()
  /** The tabs that are open, by listing. */
  readonly tabs = new Map<string, string>()
  /** Those whose rank has been asked for: what has none then, has none. */
  readonly ranked = new Set<string>()

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true })
  }

  isExpanded(id: ListingId): boolean {
    return this.expanded.has(String(id))
  }

  setExpanded(id: ListingId, isExpanded: boolean) {
    if (isExpanded) this.expanded.add(String(id))
    else this.expanded.delete(String(id))
  }

  setTab(id: ListingId, tab: string) {
    this.tabs.set(String(id), tab)
  }

  addRanked(ids: readonly ListingId[]) {
    for (const id of ids) this.ranked.add(String(id))
  }

  clear() {
    this.expanded.clear()
    this.tabs.clear()
    this.ranked.clear()
  }
}
