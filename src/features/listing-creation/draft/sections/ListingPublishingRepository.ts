import { singleton } from '@core/container/container'
import type { Result } from '@core/results/Result'
import { AdsProductsApi, type PaidActionResponse } from '@service/ads-products/AdsProductsApi'
import { DorvelleApi, type Posting, type PostingResponse } from '@service/dorvelle-api/DorvelleApi'
import { PreviewApi } from '@service/preview/PreviewApi'
import type { Marketplace } from '@service/wrapper-listings/Marketplace'

type Id = number | string
type BodyOf<M extends 'publishListingV2' | 'repostListingV2' | 'reactivateListingV2'> = Parameters<DorvelleApi[M]>[1]

/** Sends requests that cost credits. Each is sent only once, without retries. */
@singleton(AdsProductsApi, DorvelleApi, PreviewApi)
export class ListingPublishingRepository {
  constructor(
    private products: AdsProductsApi,
    private dorvelle: DorvelleApi,
    private preview: PreviewApi
  ) {}

  activateListing(listingId: Id, userId: Id, expectedCredit: number, origin: string): Promise<PaidActionResponse> {
    return this.products.activateListing({ listingId, userId, expectedCredit, origin })
  }

  repostListing(listingId: Id, userId: Id, expectedCredit: number, origin: string): Promise<PaidActionResponse> {
    return this.products.repostListing({ listingId, userId, expectedCredit, origin })
  }

  publishListing(listingId: Id, publishes: Posting[]): Promise<PostingResponse> {
    return this.dorvelle.publishListing(listingId, publishes)
  }

  publishListingV2(listingId: Id, body: BodyOf<'publishListingV2'>): Promise<PostingResponse> {
    return this.dorvelle.publishListingV2(listingId, body)
  }

  repostListingV2(listingId: Id, body: BodyOf<'repostListingV2'>): Promise<PostingResponse> {
    return this.dorvelle.repostListingV2(listingId, body)
  }

  reactivateListingV2(listingId: Id, body: BodyOf<'reactivateListingV2'>): Promise<PostingResponse> {
    return this.dorvelle.reactivateListingV2(listingId, body)
  }

  generatePreviewUrl(
    listingId: Id,
    previewPath: string,
    locale: string | undefined,
    marketplace: Marketplace
  ): Result<string> {
    return this.preview.generatePreviewUrl({ listingId, previewPath, locale: locale ?? '', marketplace })
  }
}
