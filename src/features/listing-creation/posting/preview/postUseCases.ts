import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { Loading, type Result, success } from '@core/results/Result'
import type { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import type { Posting, PostingResponse } from '@service/dorvelle-api/DorvelleApi'
import { defer, map, type Observable, startWith } from 'rxjs'
import { ListingRepository } from '../../draft/ListingRepository'

interface Payment {
  /** Whether universal credits are enabled for the agent. They require the newer endpoints. */
  isUnifiedAdProductAppEnabled: boolean
  listingId: number | string
  currencyTypeCode: CurrencyTypeCode
  origin: string
}

interface PaymentByPrice extends Payment {
  agentId: number | string
  /** The price shown to the agent. */
  expectedCredit: number
}

const resultOf = (send: () => Promise<PostingResponse>): Observable<Result<PostingResponse>> =>
  defer(send).pipe(
    map(response => success(response)),
    startWith(Loading)
  )

/** Reactivates a listing that has expired, or was completed or removed. */
@transient(ListingRepository)
export class ActivateListingUseCase extends ObservableUseCase<
  [PaymentByPrice & { reactivates?: Posting[] }],
  PostingResponse
> {
  constructor(private listings: ListingRepository) {
    super()
  }

  execute({ listingId, reactivates = [], ...payment }: PaymentByPrice & { reactivates?: Posting[] }) {
    const { isUnifiedAdProductAppEnabled, agentId, expectedCredit, currencyTypeCode, origin } = payment
    return resultOf(() =>
      isUnifiedAdProductAppEnabled
        ? this.listings.reactivateListingV2(listingId, { reactivates, currencyTypeCode, origin })
        : this.listings.activateListing(listingId, agentId, expectedCredit, origin)
    )
  }

  onException() {}
}

/** Posts a listing on marketplaces that don't have it yet. */
@transient(ListingRepository)
export class PublishListingUseCase extends ObservableUseCase<[Payment & { publishes: Posting[] }], PostingResponse> {
  constructor(private listings: ListingRepository) {
    super()
  }

  execute({ listingId, publishes, ...payment }: Payment & { publishes: Posting[] }) {
    const { isUnifiedAdProductAppEnabled, currencyTypeCode, origin } = payment
    return resultOf(() =>
      isUnifiedAdProductAppEnabled
        ? this.listings.publishListingV2(listingId, { publishes, currencyTypeCode, origin })
        : this.listings.publishListing(listingId, publishes)
    )
  }

  onException() {}
}

/** Moves a live listing back to the top of the search results. */
@transient(ListingRepository)
export class RepostListingUseCase extends ObservableUseCase<
  [PaymentByPrice & { reposts?: Posting[] }],
  PostingResponse
> {
  constructor(private listings: ListingRepository) {
    super()
  }

  execute({ listingId, reposts = [], ...payment }: PaymentByPrice & { reposts?: Posting[] }) {
    const { isUnifiedAdProductAppEnabled, agentId, expectedCredit, currencyTypeCode, origin } = payment
    return resultOf(() =>
      isUnifiedAdProductAppEnabled
        ? this.listings.repostListingV2(listingId, { reposts, currencyTypeCode, origin })
        : this.listings.repostListing(listingId, agentId, expectedCredit, origin)
    )
  }

  onException() {}
}

/** Reloads whether the listing is live, and which of its fields are locked. */
@transient(ListingRepository)
export class ReloadStatusUseCase extends ObservableUseCase<[listingId: number | string], void> {
  constructor(private listings: ListingRepository) {
    super()
  }

  execute(listingId: number | string) {
    return defer(() => this.listings.reloadStatus(listingId)).pipe(map(() => success(undefined)))
  }

  onException() {}
}
