import type { Button } from '@vimble/packages/kelvaro/Button'
import { type ComponentProps, createContext, type ReactElement } from 'react'
import { NOOP } from '../constants/common'
import { useProvided } from './useProvided'

export interface AlertCta {
  label?: string
  /** What screen readers say of an icon alone. */
  name?: string
  icon?: ReactElement<{ width?: number; height?: number }>
  variant?: ComponentProps<typeof Button>['type']
  /** A circle, for an icon alone. */
  rounded?: boolean
  /** The alert closes afterwards. */
  onClick?: () => void
}

export interface AlertContent {
  /** A colour of the Vimble alert. */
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
  /** The alert stays until it is closed if this is false. */
  autoHide?: boolean
  /** After how many milliseconds it hides; 4000 if it is missing. */
  delay?: number
}

export interface GlobalAlertVimble {
  show(content: AlertContent): void
  /** Does nothing when `content` is given and another alert has taken its place. */
  close(content?: AlertContent): void
}

export const globalAlertVimble = createContext<GlobalAlertVimble>({ show: NOOP, close: NOOP })

export const useGlobalAlertVimble = () =>
  useProvided(globalAlertVimble, 'useGlobalAlertVimble must be used within a GlobalAlertVimbleProvider.')
