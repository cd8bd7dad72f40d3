import type { View } from 'react-native'
import type { MenuItemProps } from './MenuItem'

export type MenuEntry = Omit<MenuItemProps, 'onPressThrottled' | 'closeMenu'>

export interface MenuContent {
  items: MenuEntry[]
  /** View to open the menu next to, such as the pressed button. */
  from?: View | null
}
