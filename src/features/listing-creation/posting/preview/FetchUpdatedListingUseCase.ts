import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { failure, type Result, success } from '@core/results/Result'
import { BffApi } from '@service/bff/BffApi'
import type { ManagedListing } from '@service/bff/ManagedListing'
import type { Region } from '@service/defaults'
import { defer, map, type Observable } from 'rxjs'

interface Params {
  listingId: number | string
  region: Region
  locale: string
}

/** Loads a listing in the format of the host app's lists, which the upsell screen expects. */
@transient(BffApi)
export class FetchUpdatedListingUseCase extends ObservableUseCase<[Params], ManagedListing> {
  constructor(private api: BffApi) {
    super()
  }

  execute({ listingId, region, locale }: Params): Observable<Result<ManagedListing>> {
    return defer(() => this.api.fetchListingManagement(listingId, region, locale)).pipe(
      map(listing => (listing?.id ? success(listing) : failure(new Error('The response contains no listing'))))
    )
  }

  onException() {}
}
