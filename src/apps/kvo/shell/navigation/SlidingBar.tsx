import { type ReactNode, useCallback, useEffect } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useCollapsibleHeader } from '../../base/contexts/useCollapsibleHeader'
import { BOTTOM_TAB_HEIGHT } from '../../kit/tab-bar/bottomTabHeight'

interface SlidingBarProps {
  /** Index of the open tab. */
  tab: number
  children: ReactNode
}

/** Places the tab bar over the screens, and hides it while the agent scrolls down. */
export function SlidingBar({ tab, children }: SlidingBarProps) {
  const { tabsPosition, setVisible, animate } = useCollapsibleHeader()
  const { bottom } = useSafeAreaInsets()
  const show = useCallback(() => {
    setVisible(true, tab)
    animate(tab)
  }, [tab, setVisible, animate])
  // Show the bar whenever the tab changes, so that the agent can return to the previous tab.
  useEffect(show, [show])
  const translateY = tabsPosition.interpolate({ inputRange: [0, 1], outputRange: [0, BOTTOM_TAB_HEIGHT + bottom] })
  return (
    <Animated.View style={[styles.bar, { transform: [{ translateY }] }]} onFocus={show}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0, bottom: 0 } })
