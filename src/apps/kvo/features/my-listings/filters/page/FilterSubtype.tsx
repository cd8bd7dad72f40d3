import { View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { ToggleButton } from '../../../../kit/choice/ToggleButton'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import type { Filter } from '../../../../stores/listings/filters/Filter'
import type { OnSelection } from './FilterType'

interface FilterSubtypeProps {
  id: string
  subType: Filter
  onSelection: OnSelection
}

/** Chips that refine an option of another filter. */
export function FilterSubtype({ id, subType, onSelection }: FilterSubtypeProps) {
  const { filterPage: styles } = useTheme()
  const { formatMessage } = useLocalize()
  if (subType.options.length === 0) return null
  return (
    <View style={styles.sub}>
      <Text type={Text.types.BodyBold2}>{formatMessage({ id: subType.label })}</Text>
      <View style={styles.chips}>
        {subType.options.map((option, index) => (
          <ToggleButton
            key={option.code}
            id={`${id}-sub-${option.code}`}
            data={{ code: option['filter-code'], description: formatMessage({ id: option.label }) }}
            isSelected={subType.selections.includes(index)}
            isMultiselectEnabled
            onPress={onSelection(subType, index, option)}
          />
        ))}
      </View>
    </View>
  )
}
