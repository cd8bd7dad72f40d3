import { createContext } from 'react'
import type { View } from 'react-native'
import { NOOP } from '../constants/common'
import { useProvided } from './useProvided'

export interface TooltipContent {
  text: string
  /** The view that the tip points at; without it the tip stands at the bottom of the screen. */
  target?: View | null
  /** No button is shown without it. */
  actionText?: string
  onPressAction?: () => void
  /** Called when the agent presses beside the tip. */
  onDismiss?: () => void
}

export interface TooltipController {
  /** Takes the place of the tip that is open. */
  show(content: TooltipContent): void
  close(): void
}

export const tooltipContext = createContext<TooltipController>({ show: NOOP, close: NOOP })

export const useTooltip = () => useProvided(tooltipContext, 'useTooltip  must be used within a tooltipContext')
