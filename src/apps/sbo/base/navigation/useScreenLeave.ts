import { useEffectEvent } from '@platform/react/useEffectEvent'
import { type NavigationProp, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

const openKey = (navigation: NavigationProp<object>) => {
  const { routes, index } = navigation.getState()
  return routes[index]?.key
}

/**
 * Calls `onLeave` when the agent goes to another screen, but not when a screen opens above the tabs, because closing
 * that screen leads back here.
 */
export function useScreenLeave(onLeave: () => void, isActive: boolean): void {
  const navigation = useNavigation<NavigationProp<object>>()
  const handleLeave = useEffectEvent(onLeave)
  useEffect(() => {
    if (!isActive) return
    const stops: (() => void)[] = []
    // Skip the outermost navigator, which opens screens above the tabs.
    for (let each = navigation; each.getParent(); each = each.getParent()) {
      const own = openKey(each)
      stops.push(each.addListener('state', () => void (openKey(each) !== own && handleLeave())))
    }
    return () => stops.forEach(stop => void stop())
  }, [navigation, isActive])
}
