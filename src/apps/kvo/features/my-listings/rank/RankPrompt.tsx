import { observer } from 'mobx-react-lite'
import { useStore } from '../../../stores/StoreProvider'
import type { PieceProps } from '../cardPieces'
import { DiscountVisibilityPrompt } from './DiscountVisibilityPrompt'
import { RankVisibilityPrompt } from './RankVisibilityPrompt'

/** Shows a listing's rank and discounts on its card. */
export const RankPrompt = observer(({ listing }: PieceProps) => {
  const { features } = useStore()
  return (
    <>
      {features.data['lmv2-listing-rank-v2'] === true && <RankVisibilityPrompt listing={listing} />}
      <DiscountVisibilityPrompt {...listing} />
    </>
  )
})
