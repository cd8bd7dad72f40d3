import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import type { AdsProduct } from '@service/wrapper-listings/AdsProduct'
import { map } from 'rxjs'
import { ListingRepository } from './ListingRepository'

interface Params {
  listingId: number | string
  /** Actions to load the prices for, as comma-separated codes such as "activate,repost". */
  groupTypeCodes: string
}

/** Loads the prices for posting a listing. */
@transient(ListingRepository)
export class FetchListingPricesUseCase extends ObservableUseCase<[Params], AdsProduct[]> {
  constructor(private listings: ListingRepository) {
    super()
  }

  execute({ listingId, groupTypeCodes }: Params) {
    return this.listings.fetchListingPrices(listingId, groupTypeCodes).pipe(map(products => success(products)))
  }

  onException() {}
}
