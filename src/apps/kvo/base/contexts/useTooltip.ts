import { createContext } from 'react'
import type { View } from 'react-native'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

export interface TooltipContent {
  text: string
  /** The view that the tooltip points at. Without one, the tooltip is at the bottom of the screen. */
  target?: View | null
  /** Label of the button. Without it, the button is hidden. */
  actionText?: string
  onPressAction?: () => void
  /** Called when the agent presses outside the tooltip. */
  onDismiss?: () => void
}

export interface TooltipController {
  /** Shows a tooltip in place of any that is open. */
  show(content: TooltipContent): void
  close(): void
}

export const tooltipContext = createContext<TooltipController>({ show: NOOP, close: NOOP })

export const useTooltip = () => useRequiredContext(tooltipContext, 'useTooltip  must be used within a tooltipContext')
