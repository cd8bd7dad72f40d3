import type { ReactNode } from 'react'

export interface FormProps {
  onSubmit: () => void
  /** Gets the function that sends the form off. */
  children: (submit: () => void) => ReactNode
}
