import type { Button } from '@vimble/packages/kelvaro/Button'
import { type ComponentProps, createContext, type ReactElement } from 'react'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

export interface AlertCta {
  label?: string
  /** Accessibility label of a button with only an icon. */
  name?: string
  icon?: ReactElement<{ width?: number; height?: number }>
  variant?: ComponentProps<typeof Button>['type']
  /** Makes an icon button round. */
  rounded?: boolean
  /** Called on press. The alert then closes. */
  onClick?: () => void
}

export interface AlertContent {
  /** Name of one of the design system's alert colours. */
  color?: string
  heading?: string
  description?: string
  ctas?: AlertCta[]
  /** Lifts the alert above the tab bar. */
  offsetBottomNav?: boolean
  showPrefixIcon?: boolean
  dismissable?: boolean
  /** Called by the close button. */
  onClose?: () => void
  /** Hides the alert after `delay`. Defaults to true. If false, the alert stays until it is closed. */
  autoHide?: boolean
  /** Time until the alert hides, in ms. Defaults to 4000. */
  delay?: number
}

export interface GlobalAlertVimble {
  show(content: AlertContent): void
  /** Closes the alert. With `content`, only if that alert hasn't been replaced. */
  close(content?: AlertContent): void
}

export const globalAlertVimble = createContext<GlobalAlertVimble>({ show: NOOP, close: NOOP })

export const useGlobalAlertVimble = () =>
  useRequiredContext(globalAlertVimble, 'useGlobalAlertVimble must be used within a GlobalAlertVimbleProvider.')
