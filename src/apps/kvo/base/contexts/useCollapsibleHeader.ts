import { createContext, useEffect } from 'react'
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { NOOP } from '../constants/common'
import { useProvided } from './useProvided'

export type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

/** The header that gives way to what scrolls below it. Every tab, counted from 0, has one of its own. */
export interface CollapsibleHeader {
  /** Gives the handler for the scroll view of a tab. */
  onScroll(tab?: number): ScrollHandler
  onScrollEndDrag(tab?: number): ScrollHandler
  /** Tells movements of the agent from those of a list whose rows come, go or grow. */
  onContentSizeChange(tab?: number): (width: number, height: number) => void
  isVisible(tab?: number): boolean
  setVisible(isVisible: boolean, tab?: number): void
  /** 0 while the header of the tab is shown, 1 while it is hidden. */
  animation(tab?: number): Animated.Value
  /** The same for the bar of the tabs, which the tab in use moves. */
  tabsPosition: Animated.Value
  /** Moves the header of a tab to where it belongs. */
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
  useProvided(collapsibleContext, 'useCollapsible  must be used within a collapsibleContext')

/** Shows the header and the tabs when a list has given way to something else: there is nothing to scroll back then. */
export function useHeaderWithoutList(hasList: boolean, tab: number): void {
  const { setVisible } = useCollapsibleHeader()
  useEffect(() => {
    if (!hasList) setVisible(true, tab)
  }, [hasList, tab, setVisible])
}
