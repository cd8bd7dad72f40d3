import { useRef } from 'react'
import type { FormProps } from './FormProps'

/** Browsers offer to save what was entered only when a form is sent off. */
export function Form({ onSubmit, children }: FormProps) {
  const form = useRef<HTMLFormElement>(null)
  return (
    <form
      ref={form}
      noValidate
      style={{ display: 'contents' }}
      onSubmit={event => {
        event.preventDefault()
        onSubmit()
      }}
    >
      {children(() => form.current?.requestSubmit())}
    </form>
  )
}
