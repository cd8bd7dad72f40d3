import { createContext, useEffect } from 'react'
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

export type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

/** Controls a header that hides while the agent scrolls down. Each tab has its own header. Tab indexes start at 0. */
export interface CollapsibleHeader {
  /** Returns the scroll handler of a tab. */
  onScroll(tab?: number): ScrollHandler
  onScrollEndDrag(tab?: number): ScrollHandler
  /** Handles changes of the list's height, so that the resulting jumps don't count as scrolling. */
  onContentSizeChange(tab?: number): (width: number, height: number) => void
  isVisible(tab?: number): boolean
  setVisible(isVisible: boolean, tab?: number): void
  /** 0 while the tab's header is shown, 1 while it is hidden. */
  animation(tab?: number): Animated.Value
  /** 0 while the tab bar is shown, 1 while it is hidden. Depends on how the open tab is scrolled. */
  tabsPosition: Animated.Value
  /** Sets the open tab, and slides its header and the tab bar into place. */
  animate(tab?: number): void
  headerHeight: number
  setHeaderHeight(height: number): void
  labelHeight: number
  setLabelHeight(height: number): void
  isSoftNavBarVisible: boolean
  currentSoftNavBarHeight: number
}

export const collapsibleContext = createContext<CollapsibleHeader>({
  onScroll: () => NOOP,
  onScrollEndDrag: () => NOOP,
  onContentSizeChange: () => NOOP,
  isVisible: () => true,
  setVisible: NOOP,
  animation: () => new Animated.Value(0),
  tabsPosition: new Animated.Value(0),
  animate: NOOP,
  headerHeight: 0,
  setHeaderHeight: NOOP,
  labelHeight: 0,
  setLabelHeight: NOOP,
  isSoftNavBarVisible: true,
  currentSoftNavBarHeight: 0
})

export const useCollapsibleHeader = () =>
  useRequiredContext(collapsibleContext, 'useCollapsible  must be used within a collapsibleContext')

/** Shows the header and the tab bar when the list disappears, because only scrolling the list could show them. */
export function useShowHeaderWithoutList(hasList: boolean, tab: number): void {
  const { setVisible } = useCollapsibleHeader()
  useEffect(() => {
    if (!hasList) setVisible(true, tab)
  }, [hasList, tab, setVisible])
}
