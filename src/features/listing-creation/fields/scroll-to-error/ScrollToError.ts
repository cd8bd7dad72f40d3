import { createContext, type RefObject, useContext } from 'react'
import type { TextInput, View } from 'react-native'

export interface ScrollToError {
  /** Records the field, or records it again with its new state. */
  registerField(name: string, view: View, hasError: boolean, input?: RefObject<TextInput | null>): void
  unregisterField(name: string): void
  /** Brings the topmost field in error into view, and the focus to it. */
  scrollToFirstError(): void
}

const current = createContext<ScrollToError | undefined>(undefined)

export const ScrollToErrorProvider = current.Provider

/** Nothing outside a step. */
export const useScrollToErrorContext = (): ScrollToError | undefined => useContext(current)
