import { type Context, useContext } from 'react'

/** Reads a context, and fails where a provider hands down nothing. */
export function useProvided<T>(context: Context<T>, misuse: string): NonNullable<T> {
  const value = useContext(context)
  if (!value) throw new Error(misuse)
  return value
}
