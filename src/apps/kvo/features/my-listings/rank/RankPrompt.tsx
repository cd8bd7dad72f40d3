import { observer } from 'mobx-react-lite'
import { useStore } from '../../../stores/StoreProvider'
import type { PieceProps } from '../cardPieces'
import { DiscountVisibilityPrompt } from './DiscountVisibilityPrompt'
import { RankVisibilityPrompt } from './RankVisibilityPrompt'

/** On a card: how well the listing is placed, and what would cost less now. */
export const RankPrompt = observer(({ listing }: PieceProps) => {
  const { features } = useStore()
  return (
    <>
      {features.data['lmv2-listing-rank-v2'] === true && <RankVisibilityPrompt listing={listing} />}
      <DiscountVisibilityPrompt {...listing} />
    </>
  )
})
