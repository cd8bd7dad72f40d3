import type { ComponentProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { createSearchField } from './createSearchField'

type SearchField = ReturnType<typeof createSearchField>

interface SearchBoxProps extends Omit<ComponentProps<SearchField['InputLayout']['Input']>, 'style'> {
  /** Placeholder of the input, and its label for screen readers. */
  label?: string
  value: string
  onChangeText: (text: string) => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** Creates a search field with only an input and a clear button. */
export function createSearchBox(SearchField: SearchField) {
  const { InputLayout } = SearchField

  return function SearchBox({ label, value, onChangeText, disabled, style, ...input }: SearchBoxProps) {
    return (
      <SearchField currentLength={value.length} disabled={disabled} style={style}>
        <InputLayout>
          <InputLayout.Input
            aria-label={label}
            placeholder={label}
            value={value}
            onChangeText={onChangeText}
            autoCorrect={false}
            {...input}
          />
          <InputLayout.ClearButton onPress={() => onChangeText('')} />
        </InputLayout>
      </SearchField>
    )
  }
}
