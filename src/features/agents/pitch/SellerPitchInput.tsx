import { useVimble } from '@vimble/packages/agent-profile'
import { TextField } from '@vimble/packages/agent-profile/TextField'
import type { Ref } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import { type TextKey, useAgentsTranslation } from '../texts/useAgentsTranslation'
import { maxPitchLength, SellerPitchMode } from './sellerPitchAtoms'
import { ValidationError } from './validateSellerPitch'

const errorTexts: Record<ValidationError, TextKey> = {
  [ValidationError.Emoji]: 'emoji_error',
  [ValidationError.ContactInfo]: 'contact_information_error',
  [ValidationError.Racial]: 'racial_error',
  [ValidationError.SaveFailed]: 'failed_to_save'
}

interface SellerPitchInputProps {
  ref?: Ref<TextInput>
  description: string
  disabled: boolean
  mode: SellerPitchMode
  validationError?: ValidationError
  isSaved: boolean
  onChangeText: (text: string) => void
}

export function SellerPitchInput({
  ref,
  description,
  disabled,
  mode,
  validationError,
  isSaved,
  onChangeText
}: SellerPitchInputProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const maxLength = maxPitchLength()
  const suggestion = mode === SellerPitchMode.Generated ? 'seller_note_AI_suggestion' : 'seller_note_generate'
  const note = validationError ? errorTexts[validationError] : isSaved ? 'seller_note_saved' : suggestion
  return (
    <TextField
      disabled={disabled}
      error={validationError !== undefined}
      maxLength={maxLength}
      currentLength={description.length}
      style={[{ marginBottom: spacing('x6') }, disabled && styles.disabled]}
    >
      <TextField.TitleLayout.Title>{t('seller_summary')}</TextField.TitleLayout.Title>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          ref={ref}
          testID="seller-pitch-input"
          multiline
          numberOfLines={5}
          maxLength={maxLength}
          returnKeyType="done"
          placeholder={t('seller_placeholder')}
          value={description}
          onChangeText={onChangeText}
          style={styles.input}
        />
      </TextField.InputLayout>
      <TextField.HelperLayout style={styles.help}>
        <TextField.HelperLayout.HelpText testID="seller-pitch-note" style={styles.note}>
          {t(note)}
        </TextField.HelperLayout.HelpText>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  )
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  input: { minHeight: 84 },
  help: { gap: 15 },
  note: { maxWidth: '80%' }
})
