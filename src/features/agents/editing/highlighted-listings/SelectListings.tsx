import { LongList, type LongListProps } from '@vimble/list/LongList'
import { Divider, Text, useVimble } from '@vimble/packages/agent-profile'
import { Checkbox } from '@vimble/packages/agent-profile/Checkbox'
import { RadioGroup } from '@vimble/packages/agent-profile/RadioGroup'
import { StyleSheet, View } from 'react-native'
import type { CardRecord } from '../../listings/cards/ListingCard'
import { Skeleton } from '../../parts/Skeleton'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { ListingItem } from './ListingItem'

interface SelectListingsProps extends Omit<LongListProps<CardRecord>, 'renderItem'> {
  selectedListingIds?: readonly string[]
  onChange?: (ids: string[]) => void
  multiselect: boolean
  /** Shown in the message if no listing matches. */
  searchText: string
}

const noSelection: readonly string[] = []

/** List for selecting among the agent's listings. */
export function SelectListings({
  selectedListingIds = noSelection,
  onChange,
  multiselect,
  searchText,
  ...rest
}: SelectListingsProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const row = [styles.row, { padding: spacing('x4') }]

  const toggle = (id: string) =>
    onChange?.(
      selectedListingIds.includes(id) ? selectedListingIds.filter(each => each !== id) : [...selectedListingIds, id]
    )
  const renderItem = ({ item, index }: { item: CardRecord; index: number }) => {
    const id = item.id ?? String(index)
    const { fullAddress, media, price, name, sizes, typeText, isLoading } = item
    const cardFields = { fullAddress, media, price, name, sizes, typeText, isLoading }
    if (isLoading) {
      return (
        <View style={row}>
          <ListingItem {...cardFields} style={styles.fill} />
          <Skeleton width={24} height={20} />
        </View>
      )
    }
    if (!multiselect) {
      return (
        <RadioGroup.Radio value={id} testID={`radio-${id}`} style={row}>
          <ListingItem {...cardFields} style={styles.fill} />
        </RadioGroup.Radio>
      )
    }
    return (
      <Checkbox
        checked={selectedListingIds.includes(id)}
        onCheckedChange={() => toggle(id)}
        testID={`checkbox-${id}`}
        style={[row, styles.boxLast, { paddingStart: spacing('x1') }]}
      >
        <ListingItem {...cardFields} />
      </Checkbox>
    )
  }
  const list = (
    <LongList
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      // Show search results from the top, instead of scrolling to a row that was visible before the search.
      maintainVisibleContentPosition={{ disabled: true }}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={
        <Text color="border/active/primary" style={[styles.centred, { padding: spacing('x4') }]}>
          {searchText.trim() === '' ? t('no_active_listings') : t('no_listing_found', { searchText })}
        </Text>
      }
      {...rest}
      extraData={selectedListingIds}
      renderItem={renderItem}
    />
  )
  if (multiselect) return list
  return (
    <RadioGroup value={selectedListingIds[0]} onValueChange={id => id !== undefined && onChange?.([id])}>
      {list}
    </RadioGroup>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  boxLast: { flexDirection: 'row-reverse' },
  fill: { flex: 1 },
  centred: { textAlign: 'center' }
})
