import { createContext, type ReactNode } from 'react'
import { NOOP, type SnackbarDuration } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

export interface SnackbarContent {
  message: string | (() => ReactNode)
  /** Label of the action. Without it, the snackbar has no action. */
  actionText?: string
  onActionPress?: () => void
  /** How long the snackbar stays visible, in ms. Defaults to the time that it takes to read the message. */
  duration?: number
}

export interface GlobalSnackbar {
  show(content: SnackbarContent): void
  close(): void
  DURATIONS?: typeof SnackbarDuration
}

export const globalSnackbarContext = createContext<GlobalSnackbar>({ show: NOOP, close: NOOP })

export const useGlobalSnackbar = () =>
  useRequiredContext(globalSnackbarContext, 'useGlobalSnackbar must be used within a GlobalSnackbarProvider.')
