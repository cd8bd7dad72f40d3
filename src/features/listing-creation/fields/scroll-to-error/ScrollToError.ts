import { createContext, type RefObject, useContext } from 'react'
import type { TextInput, View } from 'react-native'

export interface ScrollToError {
  /** Registers a field, or updates its state. */
  registerField(name: string, view: View, hasError: boolean, input?: RefObject<TextInput | null>): void
  unregisterField(name: string): void
  /** Scrolls to the topmost field with an error, and focuses it. */
  scrollToFirstError(): void
}

const current = createContext<ScrollToError | undefined>(undefined)

export const ScrollToErrorProvider = current.Provider

/** Returns the functions that scroll to fields with errors. Undefined outside a step. */
export const useScrollToErrorContext = (): ScrollToError | undefined => useContext(current)
