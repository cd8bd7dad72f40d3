import { useVimble } from '@vimble/packages/agent-profile'
import { TextField } from '@vimble/packages/agent-profile/TextField'
import { StyleSheet } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

const maxLength = 8000

interface DescribeYourselfFormProps {
  /** The current text. Despite the name, later changes also apply. */
  initialValue?: string
  onValueChange: (text: string) => void
}

export function DescribeYourselfForm({ initialValue: text = '', onValueChange }: DescribeYourselfFormProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  return (
    <TextField maxLength={maxLength} currentLength={text.length}>
      <TextField.TitleLayout.Title style={{ marginBottom: spacing('x2') }}>
        {t('describe_yourself')}
      </TextField.TitleLayout.Title>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          testID="description-input"
          multiline
          numberOfLines={3}
          maxLength={maxLength}
          returnKeyType="done"
          placeholder={t('describe_yourself_placeholder')}
          value={text}
          onChangeText={onValueChange}
          style={styles.input}
        />
      </TextField.InputLayout>
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText style={styles.help}>
          {t('describe_yourself_help')}
        </TextField.HelperLayout.HelpText>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  )
}

const styles = StyleSheet.create({ input: { minHeight: 84, maxHeight: 240 }, help: { flex: 1 } })
