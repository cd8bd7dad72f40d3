import { injectViewId } from '@platform/react/injectViewId'
import { webProps } from '@vimble/foundation/webProps'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { type Ref, useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { ErrorText } from '../message/ErrorText'
import { CODE_LENGTH, nextCode } from './nextCode'

interface CodeEntryProps {
  label: string
  code: string
  onChangeCode: (code: string) => void
  onSubmit: () => void
  error?: string | false
  disabled?: boolean
  testIDs?: { input?: string; error?: string }
  ref?: Ref<TextInput>
}

/** Code input with a box for each digit. An invisible field above the boxes handles typing, pasting and autofill. */
export function CodeEntry({ label, code, onChangeCode, onSubmit, error, disabled, testIDs, ref }: CodeEntryProps) {
  const [isFocused, setFocused] = useState(false)
  const current = Math.min(code.length, CODE_LENGTH - 1)
  const border = (index: number) => {
    if (error) return 'border/error/primary'
    return isFocused && index === current ? 'border/active/tertiary' : 'border/active/primary'
  }
  return (
    <View style={styles.entry}>
      <View style={styles.row}>
        {Array.from({ length: CODE_LENGTH }, (_, index) => (
          <Surface
            // biome-ignore lint/suspicious/noArrayIndexKey: the boxes never move
            key={index}
            aria-hidden
            backgroundColor={error ? 'fill/error/secondary' : 'surface'}
            borderColor={border(index)}
            borderWidth={1}
            borderRadius="medium"
            style={styles.box}
          >
            <Text typography="title/xs" color={error ? 'text/error/primary' : 'text/active/primary'}>
              {code[index]}
            </Text>
          </Surface>
        ))}
        <TextInput
          ref={ref}
          {...injectViewId('code')}
          {...(testIDs?.input && { testID: testIDs.input })}
          aria-label={label}
          value={code}
          onChangeText={typed => onChangeCode(nextCode(code, typed))}
          onSubmitEditing={onSubmit}
          submitBehavior="submit"
          readOnly={disabled}
          inputMode="numeric"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          autoFocus
          caretHidden
          {...webProps({ 'aria-invalid': !!error })}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[styles.input, webProps({ outlineStyle: 'none' })]}
        />
      </View>
      <ErrorText testID={testIDs?.error}>{error}</ErrorText>
    </View>
  )
}

const styles = StyleSheet.create({
  entry: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  box: { flex: 1, maxWidth: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  input: { ...StyleSheet.absoluteFill, fontSize: 16, color: 'transparent' }
})
