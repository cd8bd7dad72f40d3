import { getIconName } from '../../../base/places/getIconName'
import type { Suggestion } from '../../../stores/places/Suggestion'
import { SelectScreenListItem } from './pickers/SelectScreenListItem'
import { getItemTextByLevel } from './rules/placeTexts'

interface AutosuggestionItemProps {
  item: Suggestion
  searchText: string
  onSelectItem: (item: Suggestion) => void
}

/** A place in the search results. */
export function AutosuggestionItem({ item, searchText, onSelectItem }: AutosuggestionItemProps) {
  const texts = getItemTextByLevel(item)
  if (!texts) return null
  return (
    <SelectScreenListItem
      icon={getIconName({ level: item.level, propertyTypeCode: item.propertyType?.code })}
      title={texts.main}
      additionalText={texts.additional}
      subtitle={texts.address}
      searchText={searchText}
      onPressItem={() => onSelectItem(item)}
    />
  )
}
