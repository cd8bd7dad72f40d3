import type { ComponentType } from 'react'
import { HOME } from '../../base/constants/screenNames'
import { HomeScreen } from '../../features/home/HomeScreen'
import type { TabOptions } from '../../kit/tab-bar/BottomTabBar'

interface Tab extends TabOptions {
  component: ComponentType
  /** Key of its text. */
  title: string
}

/** The tabs of the main navigation, from left to right. */
export const tabs: Record<string, Tab> = {
  [HOME]: { component: HomeScreen, title: 'home.title' }
}
