import type { ComponentProps } from 'react'
import { FieldLayout } from '../../../kit/layout/FieldLayout'
import type { FieldProps } from './FieldProps'

interface FieldFrameProps extends ComponentProps<typeof FieldLayout> {
  /** Props of the field component inside the frame. */
  fieldProps: FieldProps
  /** Shows the field's label above it, unless the group overrides that. */
  isTitled?: boolean
}

/** Lays out a field with its label, hint and error. */
export function FieldFrame({ fieldProps, isTitled = false, ...layout }: FieldFrameProps) {
  const { errorFieldID, field, infoText, error, showTitle = isTitled, withBottomMargin = true } = fieldProps
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      title={showTitle ? field.label : ''}
      infoText={infoText ?? field.infoText}
      error={error}
      withBottomMargin={withBottomMargin}
      {...layout}
    />
  )
}
