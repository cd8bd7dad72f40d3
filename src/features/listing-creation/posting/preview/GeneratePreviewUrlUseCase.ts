import { transient } from '@core/container/container'
import { getPreviewUrl } from '@core/database/getPreviewUrl'
import { buildProfileId } from '@core/environment/EnvModule'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import type { Result } from '@core/results/Result'
import { CurrentLocaleRecord } from '@core/translations/CurrentLocaleRecord'
import type { BuildProfile } from '@platform/build/BuildProfile'
import type { Marketplace } from '@service/wrapper-listings/Marketplace'
import { defer, type Observable, of } from 'rxjs'
import { ListingRepository } from '../../draft/ListingRepository'

interface Params {
  listingId: number | string
  marketplace: Marketplace
}

/** Creates the URL of the page on which buyers will see the listing. */
@transient(buildProfileId, ListingRepository, CurrentLocaleRecord)
export class GeneratePreviewUrlUseCase extends ObservableUseCase<[Params], string> {
  constructor(
    private profile: BuildProfile,
    private listings: ListingRepository,
    private locale: CurrentLocaleRecord
  ) {
    super()
  }

  execute({ listingId, marketplace }: Params): Observable<Result<string>> {
    return defer(() => {
      const path = getPreviewUrl(this.profile, marketplace)
      return of(this.listings.generatePreviewUrl(listingId, path, this.locale.get(), marketplace))
    })
  }

  onException() {}
}
