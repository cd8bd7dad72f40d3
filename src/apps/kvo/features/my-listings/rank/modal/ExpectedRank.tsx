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
  /** The rank that it has. */
  rankData: Rank | undefined
  /** Shown while, or where, no better rank is foretold. */
  text: string
}

/** Where the listing would stand with an ad product. */
export const ExpectedRank = observer(({ listingId, productType, rankData, text }: ExpectedRankProps) => {
  const { features, listings } = useStore()
  const { formatMessage } = useLocalize()
  const isForetold = features.data['lmv2-listing-expected-rank-v2'] === true
  useEffect(() => {
    // The store has room for one: the last may have been for something else.
    change(listings, { rankPrediction: null })
    if (isForetold) void listings.fetchRankPrediction(listingId, productType)
  }, [listings, isForetold, listingId, productType])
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
