import { useRef } from 'react'
import type { FormProps } from './FormProps'

/** Browsers only offer to save entries, such as passwords, when a form is submitted. */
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
