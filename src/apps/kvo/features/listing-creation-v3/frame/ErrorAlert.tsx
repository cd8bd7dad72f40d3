import { Alert } from '@vimble/packages/listing-creation/Alert'
import type { ComponentProps, ReactElement, ReactNode } from 'react'

export interface ErrorAlertCta {
  label: string
  icon?: ReactElement
  onClick: () => void
  /** A type of Vimble's button. */
  variant?: string
}

export interface ErrorAlertProps {
  color: ComponentProps<typeof Alert>['color']
  heading?: string
  description?: string
  showPrefixIcon?: boolean
  children?: ReactNode
  ctas?: readonly ErrorAlertCta[]
  style?: ComponentProps<typeof Alert>['style']
  dataAutomationId?: string
}

/** An alert that stands among the fields of a module. */
export const ErrorAlert = ({ color, style, children }: ErrorAlertProps) => (
  <Alert color={color} style={style}>
    {children}
  </Alert>
)
