import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import type { FilterDefinition, FilterValue, ValuesById } from '../model/filterConfig'
import { ChipFilter } from './ChipFilter'
import { DropdownFilter } from './DropdownFilter'
import { RangeInputFilter } from './RangeInputFilter'
import { SearchFilter } from './SearchFilter'

interface UniversalFilterRendererProps {
  config: FilterDefinition
  value?: FilterValue
  onValueChange: (value: FilterValue) => void
  allValues?: ValuesById
  /** Opens the search for places. */
  onSearchFocus?: () => void
}

/** Renders the input that a filter's config specifies. */
export function UniversalFilterRenderer({
  config,
  value = '',
  onValueChange,
  allValues = {},
  onSearchFocus
}: UniversalFilterRendererProps) {
  const { formatMessage } = useLocalize()
  const { id, type, options, chipConfig, rangeConfig, showAll, localization = {}, testId: viewId = id } = config
  const textOf = (key?: TextId, fallback = '') => (key ? formatMessage({ id: key }) : fallback)
  const placeholder = textOf(localization.placeholderKey, localization.defaultPlaceholder)
  const text = [value].flat()[0] ?? ''
  const field = { value: text, onValueChange, placeholder, viewId }

  switch (type) {
    case 'custom': {
      const { customComponent: Custom, customProps } = config
      return Custom ? (
        <Custom config={config} value={value} onValueChange={onValueChange} allValues={allValues} {...customProps} />
      ) : null
    }
    case 'chips':
      return (
        <ChipFilter
          options={options ?? []}
          selectedValues={[value].flat()}
          onSelectionChange={onValueChange}
          multiSelect={chipConfig?.multiSelect}
        />
      )
    case 'search':
      return <SearchFilter {...field} onFocus={onSearchFocus} />
    case 'text_input':
      return <SearchFilter {...field} />
    case 'range_input': {
      if (!rangeConfig) return null
      const [min = '', max = ''] = text.includes('-') ? text.split('-') : []
      return (
        <RangeInputFilter
          minValue={min}
          maxValue={max}
          onMinChange={changed => onValueChange(`${changed}-${max}`)}
          onMaxChange={changed => onValueChange(`${min}-${changed}`)}
          config={rangeConfig}
          viewId={viewId}
        />
      )
    }
    case 'dropdown':
      return (
        <DropdownFilter
          selectedValue={text}
          onValueChange={onValueChange}
          options={options}
          placeholder={placeholder}
          showAll={showAll}
          allOptionDefault={textOf(localization.allOptionKey, localization.allOptionDefault)}
          viewId={viewId}
        />
      )
    default:
      return null
  }
}
