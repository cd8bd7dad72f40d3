import type { ReactNode } from 'react'

export interface FormProps {
  onSubmit: () => void
  /** Receives the function that submits the form. */
  children: (submit: () => void) => ReactNode
}
