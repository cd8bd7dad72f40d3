import { makeAutoObservable } from 'mobx'
import { agentRealtimeNotificationsUrl } from '../../../base/addresses/serviceUrls'
import { ask, forget } from '../../../base/network/ask'
import { NetworkService } from '../../../base/network/NetworkService'
import type { AppState } from '../../../stores/AppState'
import type { MarketWatchService } from './MarketWatchService'
import { isSameArea, type WatchedArea } from './Watchlist'

/** Adds a watchlist, once. */
export class CreateWatchlistService {
  isSaving = false

  constructor(
    readonly appStateStore: AppState,
    readonly marketWatchService: MarketWatchService
  ) {
    makeAutoObservable(this, { appStateStore: false, marketWatchService: false }, { autoBind: true })
  }

  isWatched(area: WatchedArea): boolean {
    return this.marketWatchService.watchlists.some(each => isSameArea(each, area))
  }

  /**
   * Tells whether the agent has the watchlist now. It may be there although the answer was lost. Tells nothing while
   * another one is being saved, or once the agent has signed out.
   */
  async createWatchlist(name: string, area: WatchedArea): Promise<boolean | undefined> {
    if (this.isSaving) return undefined
    const { fetchWatchlists } = this.marketWatchService
    let isThere: boolean | undefined
    await ask({
      place: [this, 'isSaving'],
      send: () =>
        NetworkService.post(
          '/watchlists',
          { data: { name, ...area } },
          null,
          agentRealtimeNotificationsUrl(this.appStateStore.locale)
        ),
      loading: isLoading => {
        if (isLoading) this.isSaving = true
      },
      log: 'Error while creating watchlist',
      onSuccess: async () => {
        isThere = true
        await fetchWatchlists()
        this.isSaving = false
      },
      onFailure: async () => {
        await fetchWatchlists()
        isThere = !this.marketWatchService.fetchInfo.error && this.isWatched(area)
        this.isSaving = false
      }
    })
    return isThere
  }

  clear() {
    forget(this)
    this.isSaving = false
  }
}
