import { type Context, useContext } from 'react'

/** Reads a context, and throws if its provider has no value. */
export function useRequiredContext<T>(context: Context<T>, errorMessage: string): NonNullable<T> {
  const value = useContext(context)
  if (!value) throw new Error(errorMessage)
  return value
}
