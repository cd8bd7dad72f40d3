import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { Loading, type Result, success } from '@core/results/Result'
import type { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import type { Posting, PostingAnswer } from '@service/dorvelle-api/DorvelleApi'
import { defer, map, type Observable, startWith } from 'rxjs'
import { ListingRepository } from '../../draft/ListingRepository'

interface Payment {
  /** Agents with universal credits are served by newer calls. */
  isUnifiedAdProductAppEnabled: boolean
  listingId: number | string
  currencyTypeCode: CurrencyTypeCode
  origin: string
}

interface PaymentByPrice extends Payment {
  agentId: number | string
  /** The price that the agent was shown. */
  expectedCredit: number
}

const answerOf = (send: () => Promise<PostingAnswer>): Observable<Result<PostingAnswer>> =>
  defer(send).pipe(
    map(answer => success(answer)),
    startWith(Loading)
  )

/** Brings a listing back that has expired, was completed or taken away. */
@transient(ListingRepository)
export class ActivateListingUseCase extends ObservableUseCase<
  [PaymentByPrice & { reactivates?: Posting[] }],
  PostingAnswer
> {
  constructor(private listings: ListingRepository) {
    super()
  }

  execute({ listingId, reactivates = [], ...payment }: PaymentByPrice & { reactivates?: Posting[] }) {
    const { isUnifiedAdProductAppEnabled, agentId, expectedCredit, currencyTypeCode, origin } = payment
    return answerOf(() =>
      isUnifiedAdProductAppEnabled
        ? this.listings.reactivateListingV2(listingId, { reactivates, currencyTypeCode, origin })
        : this.listings.activateListing(listingId, agentId, expectedCredit, origin)
    )
  }

  onException() {}
}

/** Posts a listing where it is not yet. */
@transient(ListingRepository)
export class PublishListingUseCase extends ObservableUseCase<[Payment & { publishes: Posting[] }], PostingAnswer> {
  constructor(private listings: ListingRepository) {
    super()
  }

  execute({ listingId, publishes, ...payment }: Payment & { publishes: Posting[] }) {
    const { isUnifiedAdProductAppEnabled, currencyTypeCode, origin } = payment
    return answerOf(() =>
      isUnifiedAdProductAppEnabled
        ? this.listings.publishListingV2(listingId, { publishes, currencyTypeCode, origin })
        : this.listings.publishListing(listingId, publishes)
    )
  }

  onException() {}
}

/** Brings a live listing back to the top. */
@transient(ListingRepository)
export class RepostListingUseCase extends ObservableUseCase<[PaymentByPrice & { reposts?: Posting[] }], PostingAnswer> {
  constructor(private listings: ListingRepository) {
    super()
  }

  execute({ listingId, reposts = [], ...payment }: PaymentByPrice & { reposts?: Posting[] }) {
    const { isUnifiedAdProductAppEnabled, agentId, expectedCredit, currencyTypeCode, origin } = payment
    return answerOf(() =>
      isUnifiedAdProductAppEnabled
        ? this.listings.repostListingV2(listingId, { reposts, currencyTypeCode, origin })
        : this.listings.repostListing(listingId, agentId, expectedCredit, origin)
    )
  }

  onException() {}
}
