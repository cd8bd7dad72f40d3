import type { ReactNode } from 'react'

export interface FormProps {
  onSubmit: () => void
  /** Gets the function that sends the form off. */
  children: (submit: () => void) => ReactNode
}

/** Fields that are sent off together. Phones need nothing around them. */
export const Form = ({ onSubmit, children }: FormProps) => children(onSubmit)
