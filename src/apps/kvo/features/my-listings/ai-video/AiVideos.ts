import { makeAutoObservable, runInAction } from 'mobx'
import { aiServiceUrl } from '../../../base/addresses/serviceUrls'
import { ask } from '../../../base/network/ask'
import { NetworkService } from '../../../base/network/NetworkService'
import { RequestError } from '../../../base/network/RequestError'
import type { AppState } from '../../../stores/AppState'
import type { ListingId } from '../../../stores/listings/Listing'
import { isAIGenVideoFeatureExplored, setAIGenVideoFeatureExplored } from './explored'

const marker = true

/** The films that a service makes of listings' photos. */
export class AiVideos {
  /** Until that is known, nothing catches the eye. */
  isExplored = true
  /** How often a new film could not be asked for, as long as the app runs. */
  private readonly failures = new Map<string, number>()

  constructor(private readonly appState: AppState) {
    makeAutoObservable<this, 'appState' | 'failures'>(this, { appState: false, failures: false }, { autoBind: true })
    void this.readMarker()
  }

  private async readMarker() {
    const isExplored = await isAIGenVideoFeatureExplored(marker).catch(() => true)
    runInAction(() => {
      this.isExplored = isExplored
    })
  }

  explore() {
    if (this.isExplored) return
    this.isExplored = true
    void setAIGenVideoFeatureExplored(marker).catch(() => undefined)
  }

  failuresOf = (listingId: ListingId): number => this.failures.get(String(listingId)) ?? 0

  /** Asks for another film, which is made later. A failure tells what the service says of it. */
  requestRender(listingId: ListingId, onSuccess: () => unknown, onFailure: (reason?: string) => unknown) {
    return ask({
      send: () =>
        NetworkService.get(
          '/aivideo/requestRenderAsync',
          { data: { listingId } },
          null,
          aiServiceUrl(this.appState.locale),
          'v1'
        ),
      log: 'Error while requesting an AI video',
      onSuccess: () => onSuccess(),
      onFailure: error => {
        this.failures.set(String(listingId), this.failuresOf(listingId) + 1)
        const answer = error instanceof RequestError ? (error.response?.data as { message?: string } | null) : undefined
        return onFailure(answer?.message)
      }
    })
  }
}
