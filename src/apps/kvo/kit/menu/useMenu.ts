import { createContext } from 'react'
import { NOOP } from '../../base/constants/common'
import { useRequiredContext } from '../../base/contexts/useRequiredContext'
import type { MenuContent } from './MenuContent'

export interface MenuController {
  /** Opens a menu, and closes the current one. */
  show(menu: MenuContent): void
  close(): void
  isVisible(): boolean
}

export const menuContext = createContext<MenuController>({ show: NOOP, close: NOOP, isVisible: () => false })

export const useMenu = () => useRequiredContext(menuContext, 'useMenu must be used within a MenuProvider.')
