import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { useTheme } from '../../../kit/theme'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import type { AgentListing } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { ListCardHeader } from '../../my-listings/offers'

interface ListItemProps {
  item: AgentListing
  isSelected: boolean
  onPress: (item: AgentListing) => void
}

/** Row to select the slot's prioritized listing. */
export const ListItem = memo(({ item, isSelected, onPress }: ListItemProps) => {
  const { colors } = useTheme()
  const { locale } = useLocalize()
  const isSuspended = item.statusCode === 'SUSP'
  const { RadioBoxMarked, RadioBoxBlank } = IconDorvelle.icons
  return (
    <Touchable
      id="priority-listing"
      role="radio"
      aria-checked={isSelected}
      disabled={isSuspended}
      activeOpacity={0.7}
      style={[styles.row, { borderBottomColor: colors.border }]}
      onPress={() => onPress(item)}
    >
      <View style={styles.header}>
        <ListCardHeader
          item={item}
          title={getListingTitle(item, locale)}
          showPerformance={false}
          showMoreIcon={false}
          isDisabled={isSuspended}
        />
      </View>
      {!isSuspended && (
        <IconDorvelle
          name={isSelected ? RadioBoxMarked : RadioBoxBlank}
          style={[styles.mark, { color: isSelected ? colors.primary : colors.textThird }]}
        />
      )}
    </Touchable>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, padding: 16, borderBottomWidth: 1 },
  header: { flex: 1 },
  mark: { fontSize: 24 }
})
