import { createContext, type ReactNode } from 'react'
import { NOOP, type SnackbarDuration } from '../constants/common'
import { useProvided } from './useProvided'

export interface SnackbarContent {
  message: string | (() => ReactNode)
  /** No action is shown without it. */
  actionText?: string
  onActionPress?: () => void
  /** In milliseconds; without it, long enough to read the text. */
  duration?: number
}

export interface GlobalSnackbar {
  show(content: SnackbarContent): void
  close(): void
  DURATIONS?: typeof SnackbarDuration
}

export const globalSnackbarContext = createContext<GlobalSnackbar>({ show: NOOP, close: NOOP })

export const useGlobalSnackbar = () =>
  useProvided(globalSnackbarContext, 'useGlobalSnackbar must be used within a GlobalSnackbarProvider.')
