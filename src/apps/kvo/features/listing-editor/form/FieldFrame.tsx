import type { ComponentProps } from 'react'
import { FieldLayout } from '../../../kit/layout/FieldLayout'
import type { FieldProps } from './FieldProps'

interface FieldFrameProps extends ComponentProps<typeof FieldLayout> {
  /** What the component inside was given. */
  of: FieldProps
  /** Shows the field’s name above it, unless its group decides otherwise. */
  isTitled?: boolean
}

/** A field’s name, and what there is to say about its value. */
export function FieldFrame({ of, isTitled = false, ...layout }: FieldFrameProps) {
  const { errorFieldID, field, infoText, error, showTitle = isTitled, withBottomMargin = true } = of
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
