import { makeAutoObservable } from 'mobx'
import type { ListingId } from '../../../stores/listings/Listing'

/** What is open of the listings' cards. The list draws a card again for another listing, so none keeps that itself. */
export class ListingCards {
  readonly expanded = new Set<string>()
  /** The tabs that are open, by listing. */
  readonly tabs = new Map<string, string>()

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

  clear() {
    this.expanded.clear()
    this.tabs.clear()
  }
}
