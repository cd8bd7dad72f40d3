import { type Settled, settle } from '@core/network/settle'
import { soon } from '@core/network/soon'
import { makeAutoObservable } from 'mobx'
import { agentRealtimeNotificationsUrl } from '../../../base/addresses/serviceUrls'
import { logFailure } from '../../../base/logging/logFailure'
import { ask, forget } from '../../../base/network/ask'
import { NetworkService } from '../../../base/network/NetworkService'
import { sameAgent } from '../../../base/network/sameAgent'
import type { AppState } from '../../../stores/AppState'
import type { MarketWatchService } from './MarketWatchService'
import { isSameArea, keyOf, type WatchedArea } from './Watchlist'

export type Outcome = Settled<unknown>['outcome']

/** Adds a watchlist, and only once. */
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

  /** Resolves to the outcome. Undefined while another watchlist is being saved, and after a sign-out. */
  async createWatchlist(name: string, area: WatchedArea): Promise<Outcome | undefined> {
    if (this.isSaving) return undefined
    const { authStore, fetchWatchlists } = this.marketWatchService
    const isSameAgent = sameAgent()
    this.isSaving = true
    // A watchlist that is known here may have been deleted since, so load the list first.
    const isThere = this.isWatched(area) && (await soon(fetchWatchlists())) && this.isWatched(area)
    if (!isSameAgent()) return undefined
    if (isThere) {
      this.isSaving = false
      return 'refused'
    }
    let outcome: Outcome | undefined
    await ask({
      place: [this, 'isSaving'],
      send: () =>
        settle({
          once: `watchlist ${keyOf(area)} of ${authStore.data?.user.agentId}`,
          send: () =>
            NetworkService.post(
              '/watchlists',
              { data: { name, ...area } },
              null,
              agentRealtimeNotificationsUrl(this.appStateStore.locale)
            ),
          isDone: async () => {
            await fetchWatchlists()
            return this.marketWatchService.fetchInfo.error ? undefined : this.isWatched(area)
          }
        }),
      onSuccess: async settled => {
        outcome = settled.outcome
        if (settled.outcome !== 'done') logFailure('Error while creating watchlist', settled.error)
        if (settled.outcome === 'done') void fetchWatchlists()
        // The watchlist may have been added on another phone.
        if (settled.outcome === 'refused' && !this.isWatched(area)) await soon(fetchWatchlists())
        this.isSaving = false
      }
    })
    return outcome
  }

  clear() {
    forget(this)
    this.isSaving = false
  }
}
