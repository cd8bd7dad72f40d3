import { LongList } from '@vimble/list/LongList'
import { useVimble } from '@vimble/packages/agent-profile'
import { View } from 'react-native'
import { type CardRecord, ListingCard } from './ListingCard'

interface ListingCardListProps {
  data: readonly CardRecord[]
  /** Without it the cards cannot be pressed. */
  onPress?: (listingId: string) => void
  isLoading?: boolean
}

const placeholders: CardRecord[] = Array.from({ length: 8 }, () => ({ isLoading: true }))

/** Listings in a row that reaches from edge to edge of the screen. */
export function ListingCardList({ data, onPress, isLoading = false }: ListingCardListProps) {
  const { spacing } = useVimble()
  return (
    <View style={{ marginHorizontal: -spacing('x4') }}>
      <LongList
        testID="listing-card-list"
        horizontal
        showsHorizontalScrollIndicator={false}
        data={isLoading ? placeholders : data}
        keyExtractor={({ id }, index) => id ?? String(index)}
        ItemSeparatorComponent={() => <View style={{ width: spacing('x3') }} />}
        contentContainerStyle={{ paddingHorizontal: spacing('x4'), paddingBottom: spacing('x1') }}
        renderItem={({ item }) => (
          <ListingCard data={item} onPress={item.isLoading || !onPress ? undefined : () => onPress(item.id ?? '')} />
        )}
      />
    </View>
  )
}
