import { CardRow } from '../../parts/CardRow'
import { type CardRecord, ListingCard } from './ListingCard'

interface ListingCardListProps {
  data: readonly CardRecord[]
  /** Without a handler, the cards can't be pressed. */
  onPress?: (listingId: string) => void
  isLoading?: boolean
}

const placeholders: CardRecord[] = Array.from({ length: 8 }, () => ({ isLoading: true }))

export const ListingCardList = ({ data, onPress, isLoading = false }: ListingCardListProps) => (
  <CardRow
    testID="listing-card-list"
    items={isLoading ? placeholders : data}
    renderItem={item => (
      <ListingCard data={item} onPress={item.isLoading || !onPress ? undefined : () => onPress(item.id ?? '')} />
    )}
  />
)
