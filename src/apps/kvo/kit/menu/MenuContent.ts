import type { View } from 'react-native'
import type { MenuItemProps } from './MenuItem'

export type MenuEntry = Omit<MenuItemProps, 'onPressThrottled' | 'closeMenu'>

export interface MenuContent {
  items: MenuEntry[]
  /** The view that the menu opens beside, such as the button that was pressed. */
  from?: View | null
}
