import type { Invoke } from '@core/results/rootContainer'
import { ProductGroupTypeCode } from '@service/dorvelle-api/adProductCodes'
import type { PostingResult } from '@service/dorvelle-api/DorvelleApi'
import { lastValueFrom } from 'rxjs'
import { LoadOfferingsV2UseCase } from '../platforms/LoadOfferingsV2UseCase'
import { LoadPostingPlanUseCase } from '../platforms/LoadPostingPlanUseCase'
import { isPostable } from '../platforms/optionAtoms'
import type { ListingActionDetails } from './actionAtoms'

/** Delays before each check, in ms. A service that timed out may still be working on the post. */
const checkDelays = [0, 2000, 4000]

/**
 * After a lost response to a post, checks which marketplaces have the listing. Repeats the check until there are as
 * many as expected. Resolves to undefined if the outcome stays unknown.
 */
export async function readPostingResults(
  invoke: Invoke,
  listingId: number | string,
  { offers, isUnifiedAdProductAppEnabled }: ListingActionDetails,
  session: { readonly isOver: boolean },
  expected = offers.length
): Promise<PostingResult[] | undefined> {
  let results: PostingResult[] | undefined
  for (const delay of checkDelays) {
    await new Promise(resolve => setTimeout(resolve, delay))
    if (session.isOver) break
    const offerings = await lastValueFrom(
      isUnifiedAdProductAppEnabled
        ? invoke(LoadOfferingsV2UseCase, listingId, ProductGroupTypeCode.Activate)
        : invoke(LoadPostingPlanUseCase, listingId)
    )
    if (offerings.status !== 'success') continue
    const found = offers.flatMap(({ brand }): PostingResult[] => {
      const product = offerings.data.find(each => each.brand === brand)
      return product ? [{ brand, isSuccess: !isPostable(product.listingStatusCode), denialReasons: [] }] : []
    })
    // Without an entry for each marketplace, the outcome is unknown.
    results = found.length === offers.length ? found : undefined
    if (results && results.filter(({ isSuccess }) => isSuccess).length >= expected) break
  }
  return results
}
