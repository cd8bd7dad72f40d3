import { useVimble } from '@vimble/packages/kelvaro'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import type { ComponentProps, ReactNode } from 'react'

interface EntryProps extends ComponentProps<typeof TextField.InputLayout.Input> {
  /** Left out where the screen's title says it. */
  label?: string
  /** Goes with the name, such as that the field may stay empty. */
  note?: string
  error?: string | false
  /** Stands in the row, after the input. */
  accessory?: ReactNode
}

/** A field with its name above it and, when there is one, its error below. */
export const Entry = ({ label, note, error, accessory, style, ...input }: EntryProps) => (
  <TextField error={!!error}>
    {!!label && (
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{label}</TextField.TitleLayout.Title>
        {!!note && <TextField.TitleLayout.Subtitle>{note}</TextField.TitleLayout.Subtitle>}
      </TextField.TitleLayout>
    )}
    <TextField.InputLayout>
      {/* Safari zooms in on fields with smaller letters. */}
      <TextField.InputLayout.Input {...input} style={[useVimble().typography('body/s'), style]} />
      {accessory}
    </TextField.InputLayout>
    {!!error && <TextField.HelperLayout.HelpText aria-live="polite">{error}</TextField.HelperLayout.HelpText>}
  </TextField>
)
