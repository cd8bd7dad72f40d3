import { useVimble } from '@vimble/packages/agent-profile'
import { SingleChips } from '@vimble/packages/agent-profile/SingleChips'
import { StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

export type ListingType = 'sale' | 'rent'

interface ListingTypeFilterProps {
  selectedListingType?: ListingType
  onListingTypeChange: (type: ListingType) => void
  listingTypeCounts?: Partial<Record<ListingType, number | string>>
  isLoading?: boolean
}

const types: ListingType[] = ['sale', 'rent']

export function ListingTypeFilter({
  selectedListingType,
  onListingTypeChange,
  listingTypeCounts,
  isLoading = false
}: ListingTypeFilterProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  return (
    <SingleChips
      value={selectedListingType}
      disabled={isLoading}
      onSelectionChange={({ value }) => onListingTypeChange(value)}
    >
      <View style={[styles.row, { gap: spacing('x2') }]}>
        {types.map(type => (
          <SingleChips.View key={type} value={type} testID={`listing-type-${type}`} style={styles.chip}>
            <SingleChips.View.Label>{`${t(type)} (${listingTypeCounts?.[type] ?? 0})`}</SingleChips.View.Label>
          </SingleChips.View>
        ))}
      </View>
    </SingleChips>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, chip: { minWidth: 86 } })
