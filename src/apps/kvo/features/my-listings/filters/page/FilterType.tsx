import { ChoiceGroup } from '@vimble/selection/controlKeys'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { MainFilterType } from '../../../../base/constants/listingQuery'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { ToggleButton } from '../../../../kit/choice/ToggleButton'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import type { Filter, FilterOption } from '../../../../stores/listings/filters/Filter'
import { getIsZephraFilterVisible } from '../../../../stores/listings/filters/filters'
import { useStore } from '../../../../stores/StoreProvider'
import { FilterSubtype } from './FilterSubtype'
import { RadioFilterOption } from './RadioFilterOption'

/** Returns the press handler of an option. */
export type OnSelection = (filter: Filter, index: number, option: FilterOption) => () => void

interface FilterTypeProps {
  id: string
  filter: Filter
  onSelection: OnSelection
  /** Subfilters for the selected options of this filter. */
  subTypes?: readonly Filter[]
}

/** A section of the filter page. */
export const FilterType = observer(({ id, filter, onSelection, subTypes = [] }: FilterTypeProps) => {
  const { features } = useStore()
  const { filterPage: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { type, selections } = filter
  if (type === MainFilterType.Sub) return null

  const isRadio = type === MainFilterType.Radio
  const label = formatMessage({ id: filter.label })
  const options = filter.options.map((option, index) => {
    if (getIsZephraFilterVisible(option, features.data)) return null
    const isSelected = selections.includes(index)
    return isRadio ? (
      <RadioFilterOption key={option.code} {...{ id, filter, option, index, isSelected, onSelection }} />
    ) : (
      <ToggleButton
        key={option.code}
        id={`${id}-option-${option.code}`}
        data={{ code: option['filter-code'], description: formatMessage({ id: option.label }) }}
        isSelected={isSelected}
        isMultiselectEnabled={type === MainFilterType.ChipMultiSelect}
        onPress={onSelection(filter, index, option)}
      />
    )
  })
  return (
    <View style={styles.section}>
      <Text role="heading" type={Text.types.SubHeading}>
        {label}
      </Text>
      {isRadio ? (
        <View role="radiogroup" accessibilityLabel={label}>
          <ChoiceGroup>{options}</ChoiceGroup>
        </View>
      ) : (
        <View style={styles.chips}>{options}</View>
      )}
      {subTypes.map(subType => (
        <FilterSubtype key={subType.id} id={id} subType={subType} onSelection={onSelection} />
      ))}
    </View>
  )
})
