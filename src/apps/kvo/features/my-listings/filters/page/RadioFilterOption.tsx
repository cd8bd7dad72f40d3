import { useChoiceKeys } from '@vimble/selection/controlKeys'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../../kit/press/Touchable'
import { Text } from '../../../../kit/text/Text'
import { Platform, useTheme } from '../../../../kit/theme'
import type { Filter, FilterOption } from '../../../../stores/listings/filters/Filter'
import type { OnSelection } from './FilterType'

interface RadioFilterOptionProps {
  id: string
  filter: Filter
  option: FilterOption
  index: number
  isSelected: boolean
  onSelection: OnSelection
}

/** Radio button for an option of a single-choice filter. */
export function RadioFilterOption({ id, filter, option, index, isSelected, onSelection }: RadioFilterOptionProps) {
  const { filterPage: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { RadioBoxBlank, RadioBoxMarked } = IconDorvelle.icons
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      {...useChoiceKeys()}
      id={`${id}-option-${option.code}`}
      style={[styles.radio, index === 0 && { marginTop: Platform.SizeScale(4) }]}
      onPress={onSelection(filter, index, option)}
    >
      <IconDorvelle
        name={isSelected ? RadioBoxMarked : RadioBoxBlank}
        style={[styles.radioIcon, isSelected && styles.marked]}
      />
      <Text type={Text.types.BodyRegular1}>{formatMessage({ id: option.label })}</Text>
    </Touchable>
  )
}
