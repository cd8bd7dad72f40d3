import { useEffectEvent } from '@platform/useEffectEvent'
import { type NavigationProp, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

const openKey = (navigation: NavigationProp<object>) => {
  const { routes, index } = navigation.getState()
  return routes[index]?.key
}

/** Calls `signOut` when the agent goes to another screen. Screens above the tabs don't count: closing them leads back. */
export function useScreenLeave(leave: () => void, isActive: boolean): void {
  const navigation = useNavigation<NavigationProp<object>>()
  const onLeave = useEffectEvent(leave)
  useEffect(() => {
    if (!isActive) return
    const stops: (() => void)[] = []
    // Skip the outermost navigator, which opens screens above the tabs.
    for (let each = navigation; each.getParent(); each = each.getParent()) {
      const own = openKey(each)
      stops.push(each.addListener('state', () => void (openKey(each) !== own && onLeave())))
    }
    return () => stops.forEach(stop => void stop())
  }, [navigation, isActive])
}
