import { sendChange } from '@core/network/sendChange'
import { makeAutoObservable, runInAction } from 'mobx'
import { aiServiceUrl } from '../../../base/addresses/serviceUrls'
import { logFailure } from '../../../base/logging/logFailure'
import { NetworkService } from '../../../base/network/NetworkService'
import { RequestError } from '../../../base/network/RequestError'
import { runRequest } from '../../../base/network/runRequest'
import type { AppState } from '../../../stores/AppState'
import { getListing } from '../../../stores/listings/fetchListing'
import type { ListingId } from '../../../stores/listings/Listing'
import { isAIGenVideoFeatureExplored, setAIGenVideoFeatureExplored } from './explored'

const marker = true

/** Videos that an AI service creates from the photos of listings. */
export class AiVideos {
  /**
   * Whether the agent has opened an AI video. True until the stored value has loaded, so that the button isn't
   * highlighted too early.
   */
  isExplored = true
  /** Number of failed requests for a new video by listing, since the app was started. */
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

  countFailures = (listingId: ListingId): number => this.failures.get(String(listingId)) ?? 0

  /**
   * Requests a new video, which the service creates later. `onFailure` receives the service's error message, if any.
   * `isUnknown` is true if the response was lost. In that case, the next call first checks whether there is a new
   * video.
   */
  requestRender(
    { listingId, aiVideoUrl }: { listingId: ListingId; aiVideoUrl: string },
    onSuccess: () => unknown,
    onFailure: (reason: string | undefined, isUnknown: boolean) => unknown
  ) {
    const { locale } = this.appState
    return runRequest({
      send: () =>
        sendChange({
          once: `film of listing ${listingId}`,
          send: () =>
            NetworkService.get(
              '/aivideo/requestRenderAsync',
              { data: { listingId } },
              null,
              aiServiceUrl(locale),
              'v1'
            ),
          isDone: async () => (await getListing(listingId, locale)).aiVideoUrl !== aiVideoUrl
        }),
      onSuccess: result => {
        if (result.outcome === 'done') return onSuccess()
        const isUnknown = result.outcome === 'unknown'
        if (!isUnknown) this.failures.set(String(listingId), this.countFailures(listingId) + 1)
        logFailure('Error while requesting an AI video', result.error)
        const { error } = result
        const responseData =
          error instanceof RequestError ? (error.response?.data as { message?: string } | null) : undefined
        return onFailure(responseData?.message, isUnknown)
      }
    })
  }
}
