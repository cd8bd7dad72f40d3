import { useVimble } from '@vimble/packages/agent-profile'
import { Chip } from '@vimble/packages/agent-profile/Chip'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FilterGroup, FilterItem } from './mapTransactionHistoryToProps'
import { TransactionItem } from './TransactionItem'

interface TransactionsFilterProps {
  /** Must not be empty. */
  filters: readonly FilterGroup[]
  /** Called for transaction types. Client types can't be pressed. */
  onItemPress: (item: FilterItem) => void
}

export function TransactionsFilter({ filters, onItemPress }: TransactionsFilterProps) {
  const { spacing } = useVimble()
  const [selected, setSelected] = useState(filters[0]?.id)
  const group = filters.find(({ id }) => id === selected)
  return (
    <View testID="transactions-filter-container">
      <View
        testID="transactions-filter-tabs"
        style={[styles.tabs, { gap: spacing('x2'), marginBottom: spacing('x4') }]}
      >
        {filters.map(({ id, title }) => (
          <Chip
            key={id}
            active={id === selected}
            testID={`filter-tab-${id.toLowerCase()}`}
            onPress={() => setSelected(id)}
          >
            <Chip.Text>{title}</Chip.Text>
          </Chip>
        ))}
      </View>
      <View testID="transactions-filter-items" style={{ gap: spacing('x3') }}>
        {group?.items.map(item => (
          <TransactionItem
            key={item.title}
            {...item}
            onPress={group.id === 'clientType' ? undefined : () => onItemPress(item)}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ tabs: { flexDirection: 'row', flexWrap: 'wrap' } })
