import { a11yLabel } from '@vimble/foundation/a11yLabel'
import type { RefObject } from 'react'
import { Pressable, StyleSheet, type TextInput as TextInputHandle } from 'react-native'
import { Button } from '../../../kit/button/Button'
import { TextInput, type TextInputProps } from '../../../kit/form/TextInput'
import { Colors } from '../../../kit/styles/Colors'
import { SEARCH_BAR_HEIGHT } from '../../../kit/styles/measures'

interface SearchBarProps extends TextInputProps {
  ref: RefObject<TextInputHandle | null>
  value: string
  onCrossPress: () => void
  onPressBack: () => void
}

/** The search field, with a back and a clear button. */
export const SearchBar = ({ ref, value, onCrossPress, onPressBack, placeholder, ...rest }: SearchBarProps) => (
  <Pressable accessible={false} tabIndex={-1} onPress={() => ref.current?.focus()} style={styles.bar}>
    <Button
      testID="search-bar-back-button"
      aria-label={a11yLabel('back')}
      iconStart="chevron_left"
      onPress={onPressBack}
      style={styles.button}
    />
    <TextInput
      {...rest}
      ref={ref}
      testID="leads-search-bar-textfield"
      aria-label={placeholder}
      placeholder={placeholder}
      placeholderTextColor={Colors.badgeGray}
      autoCorrect={false}
      autoCapitalize="none"
      value={value}
      style={styles.input}
    />
    {value ? (
      <Button
        testID="search-bar-close-button"
        aria-label={a11yLabel('clearSearch')}
        iconStart="close"
        onPress={onCrossPress}
        style={styles.button}
      />
    ) : null}
  </Pressable>
)

const styles = StyleSheet.create({
  bar: {
    height: SEARCH_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider,
    backgroundColor: Colors.white
  },
  button: { width: 48, height: 48, borderRadius: 24, paddingHorizontal: 0 },
  input: { flex: 1, height: 48 }
})
