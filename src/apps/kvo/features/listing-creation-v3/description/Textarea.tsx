import { type ReactNode } from 'react'
import { View } from 'react-native'
import { TextEntry } from '../fields/entry/TextEntry'
import { useField } from '../fields/useField'
import { useOnFocus } from '../fields/useOnFocus'
import { AiDescriptionGenerationStatus } from '../store/states'
import { useLcv3Selector } from '../store/useLcv3Store'
import type { FieldProps } from '../tables/FieldConfig'
import { useTextCheck } from './useTextCheck'

interface TextareaProps extends FieldProps {
  minHeight: number
  /** Renders content below the text field, such as a character counter. Called with the current text. */
  children: (text: string) => ReactNode
}

export function Textarea({ data, minHeight, children }: TextareaProps) {
  const field = useField<string>(data)
  const { value, change, rules, validationError } = field
  const focus = useOnFocus()
  const textError = useTextCheck(value, rules, !focus.isFocused)
  const isGenerating = useLcv3Selector(
    ({ experiments }) => experiments.aiDescription.status === AiDescriptionGenerationStatus.Loading
  )
  return (
    <View style={{ gap: 8 }}>
      <TextEntry
        // Locked while the AI is writing: its text would overwrite anything typed meanwhile.
        field={{ ...field, data: { ...data, isDisabled: data.isDisabled || isGenerating } }}
        focus={focus}
        error={validationError.hasError ? validationError : textError}
        multiline
        value={value ?? ''}
        onChangeText={text => change(text || null)}
        style={{ minHeight }}
      />
      {children(value ?? '')}
    </View>
  )
}
