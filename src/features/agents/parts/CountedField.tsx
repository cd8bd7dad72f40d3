import { useVimble } from '@vimble/packages/agent-profile'
import { TextField } from '@vimble/packages/agent-profile/TextField'
import { StyleSheet } from 'react-native'

interface CountedFieldProps {
  testID: string
  title: string
  placeholder?: string
  maxLength: number
  multiline?: boolean
  value: string
  onChangeText: (text: string) => void
}

/** Text field with a character counter. */
export function CountedField({ title, value, maxLength, multiline = false, ...input }: CountedFieldProps) {
  const { spacing } = useVimble()
  return (
    <TextField maxLength={maxLength} currentLength={value.length}>
      <TextField.TitleLayout.Title style={{ marginBottom: spacing('x2') }}>{title}</TextField.TitleLayout.Title>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          {...input}
          value={value}
          maxLength={maxLength}
          multiline={multiline}
          style={multiline && styles.high}
        />
      </TextField.InputLayout>
      <TextField.HelperLayout style={styles.end}>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  )
}

const styles = StyleSheet.create({ high: { minHeight: 84 }, end: { justifyContent: 'flex-end' } })
