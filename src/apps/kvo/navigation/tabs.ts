import type { ComponentType } from 'react'
import { HOME } from '../constants/screenNames'
import type { TabOptions } from '../kit/tab-bar/BottomTabBar'
import { HomeScreen } from '../screens/home/HomeScreen'

interface Tab extends TabOptions {
  component: ComponentType
  /** Key of its text. */
  title: string
}

/** The tabs of the main navigation, from left to right. */
export const tabs: Record<string, Tab> = {
  [HOME]: { component: HomeScreen, title: 'home.title' }
}
