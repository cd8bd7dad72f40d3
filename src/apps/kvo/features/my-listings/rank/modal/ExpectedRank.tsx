import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../../base/formats/numbers'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { change } from '../../../../stores/change'
import type { ListingId } from '../../../../stores/listings/Listing'
import type { Rank } from '../../../../stores/listings/ListingState'
import { useStore } from '../../../../stores/StoreProvider'
import { Alert, alertIcon } from './Alert'

interface ExpectedRankProps {
  listingId: ListingId
  productType: string
  /** The listing's current rank. */
  rankData: Rank | undefined
  /** Text that is shown unless a better rank is predicted. */
  text: string
}

/** Predicts the listing's rank with an ad product. */
export const ExpectedRank = observer(({ listingId, productType, rankData, text }: ExpectedRankProps) => {
  const { features, listings } = useStore()
  const { formatMessage } = useLocalize()
  const isPredicted = features.data['lmv2-listing-expected-rank-v2'] === true
  useEffect(() => {
    // Clear the previous prediction, which may be for another listing or product.
    change(listings, { rankPrediction: null })
    if (isPredicted) void listings.fetchRankPrediction(listingId, productType)
  }, [listings, isPredicted, listingId, productType])
  const { rank, total } = listings.rankPrediction ?? {}
  return (
    <Alert
      id="rank-suggestion"
      variant="success"
      icon={alertIcon(IconDorvelle.icons.DoubleArrowUp)}
      title={formatMessage({ id: 'listing-rank-modal.suggestion' })}
      content={
        rank && total && rank < (rankData?.rank ?? Number.POSITIVE_INFINITY)
          ? formatMessage(
              { id: 'listing-rank-modal.expected_rank' },
              { rank: numberWithCommas(rank), total: numberWithCommas(total) }
            )
          : text
      }
    />
  )
})
