import { hasMouse } from '@platform/device/hasMouse'
import { LongList } from '@vimble/list/LongList'
import { useVimble } from '@vimble/packages/agent-profile'
import type { ReactElement } from 'react'
import { View } from 'react-native'

interface CardRowProps<Item> {
  items: readonly Item[]
  renderItem: (item: Item) => ReactElement
  testID?: string
}

/** Row of cards that reaches from edge to edge of the screen. */
export function CardRow<Item extends { id?: number | string }>({ items, renderItem, testID }: CardRowProps<Item>) {
  const { spacing } = useVimble()
  return (
    <View style={{ marginHorizontal: -spacing('x4') }}>
      <LongList
        testID={testID}
        horizontal
        showsHorizontalScrollIndicator={hasMouse()}
        // Don't keep the scroll position when a card is added: new cards come first, and the agent should see them.
        maintainVisibleContentPosition={{ disabled: true }}
        data={items}
        keyExtractor={({ id }, index) => (id ? String(id) : `idx-${index}`)}
        ItemSeparatorComponent={() => <View style={{ width: spacing('x3') }} />}
        contentContainerStyle={{ paddingHorizontal: spacing('x4'), paddingBottom: spacing('x1') }}
        renderItem={({ item }) => renderItem(item)}
      />
    </View>
  )
}
