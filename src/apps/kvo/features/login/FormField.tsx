import { useVimble } from '@vimble/packages/kelvaro'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import type { ComponentProps, ReactNode } from 'react'

interface FormFieldProps extends ComponentProps<typeof TextField.InputLayout.Input> {
  /** Omitted if the screen's title says the same. */
  label?: string
  /** Shown beside the label, for example to say that the field is optional. */
  note?: string
  error?: string | false
  /** Shown beside the input. */
  accessory?: ReactNode
}

/** A text field with its label above it and any error below. */
export const FormField = ({ label, note, error, accessory, style, ...input }: FormFieldProps) => (
  <TextField error={!!error}>
    {!!label && (
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{label}</TextField.TitleLayout.Title>
        {!!note && <TextField.TitleLayout.Subtitle>{note}</TextField.TitleLayout.Subtitle>}
      </TextField.TitleLayout>
    )}
    <TextField.InputLayout>
      {/* Safari zooms in on fields with smaller text. */}
      <TextField.InputLayout.Input {...input} style={[useVimble().typography('body/s'), style]} />
      {accessory}
    </TextField.InputLayout>
    {!!error && <TextField.HelperLayout.HelpText aria-live="polite">{error}</TextField.HelperLayout.HelpText>}
  </TextField>
)
