import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { useRef } from 'react'
import { StyleSheet, type TextInputProps } from 'react-native'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { useTheme } from '../theme'
import { Input, type InputHandle } from './Input'

interface SearchProps {
  value?: string
  placeholder?: string
  autoFocus?: boolean
  onChangeText?: (text: string) => void
  /** Called by the clear button. Clear the text here. */
  onCrossPress?: () => void
  /** Called for the keyboard's search key. */
  onSubmit?: TextInputProps['onSubmitEditing']
}

/** Controlled search field. */
export function Search({ value = '', placeholder, autoFocus, onChangeText, onCrossPress, onSubmit }: SearchProps) {
  const { colors } = useTheme()
  const field = useRef<InputHandle>(null)
  const icon = [styles.icon, { color: colors.textSecondary }]
  const clear = () => {
    onCrossPress?.()
    field.current?.focus()
  }
  return (
    <Input
      ref={field}
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      autoFocus={autoFocus}
      inputMode="search"
      enterKeyHint="search"
      autoCorrect={false}
      value={value}
      onChangeText={onChangeText}
      onSubmitEditing={onSubmit}
      renderRightAccessory={() =>
        value ? (
          <Touchable id="search-clear" aria-label={a11yLabel('clearSearch')} style={styles.clear} onPress={clear}>
            <IconDorvelle name={IconDorvelle.icons.Close} style={icon} />
          </Touchable>
        ) : (
          <IconDorvelle name={IconDorvelle.icons.Magnify} style={icon} />
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  icon: { fontSize: 24 },
  clear: { width: 44, height: 44, marginRight: -10, alignItems: 'center', justifyContent: 'center' }
})
