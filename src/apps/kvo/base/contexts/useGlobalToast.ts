import { createContext, type ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

export interface ToastContent {
  message: string
  icon?: ReactElement
  /** Lifts the toast above the tab bar. */
  offsetBottomNav?: boolean
  style?: StyleProp<ViewStyle>
  /** How long the toast stays visible, in ms. Defaults to 5000. */
  timeout?: number
}

export interface GlobalToast {
  show(content: ToastContent): void
  close(): void
}

export const globalToastContext = createContext<GlobalToast>({ show: NOOP, close: NOOP })

export const useGlobalToast = () =>
  useRequiredContext(globalToastContext, 'useGlobalToast must be used within a GlobalToastProvider.')
