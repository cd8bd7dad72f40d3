import { LongList, type LongListProps } from '@vimble/list/LongList'
import { Text, useVimble } from '@vimble/packages/agent-profile'
import { SearchField } from '@vimble/packages/agent-profile/SearchField'
import type { TextProps } from '@vimble/text/createText'
import { withStaticProperties } from '@vimble/tokens/withStaticProperties'
import type { ComponentProps } from 'react'
import { ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

/** Layout of a screen for selecting from many items. */
const Root = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.fill, style]} />

interface SearchInputProps extends ComponentProps<typeof SearchField.InputLayout.Input> {
  value: string
  onClear: () => void
  showClearButton?: boolean
}

const SearchInput = ({ value, onClear, showClearButton = true, ...rest }: SearchInputProps) => (
  <SearchField currentLength={value.length}>
    <SearchField.InputLayout>
      <SearchField.InputLayout.Input aria-label={rest.placeholder} autoCorrect={false} {...rest} value={value} />
      {showClearButton && <SearchField.InputLayout.ClearButton onPress={onClear} />}
    </SearchField.InputLayout>
  </SearchField>
)

const List = ({ contentContainerStyle, ...rest }: ScrollViewProps) => {
  const { spacing } = useVimble()
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...rest}
      contentContainerStyle={[
        { paddingHorizontal: spacing('x4'), paddingBottom: spacing('x4') },
        contentContainerStyle
      ]}
    />
  )
}

/** Renders only the visible rows. */
function RowList<T>(props: LongListProps<T>) {
  const { spacing } = useVimble()
  return (
    <LongList
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: spacing('x4') }}
      {...props}
    />
  )
}

const Hint = ({ hint, ...rest }: TextProps & { hint: string }) => (
  <Text typography="caption/xs" {...rest}>
    {hint}
  </Text>
)

/** Shows the number of selected items. */
const Counter = ({ counter, style, ...rest }: TextProps & { counter: number }) => {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  return (
    <Text typography="body/s" {...rest} style={[{ padding: spacing('x4') }, style]}>
      {t('selected', { selected: counter })}
    </Text>
  )
}

export const SearchableMultiSelect = withStaticProperties(Root, {
  TextInput: SearchInput,
  List,
  FlatList: RowList,
  Helper: { Hint, Counter },
  displayName: 'SearchableMultiSelect'
})

const styles = StyleSheet.create({ fill: { flex: 1 } })
