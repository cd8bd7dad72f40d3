import { useEffectEvent } from '@platform/useEffectEvent'
import { type NavigationProp, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

const openKey = (navigation: NavigationProp<object>) => {
  const { routes, index } = navigation.getState()
  return routes[index]?.key
}

/** Calls `leave` once the agent is elsewhere. What only lies above the tabs gives the screen back. */
export function useLeaving(leave: () => void, isActive: boolean): void {
  const navigation = useNavigation<NavigationProp<object>>()
  const onLeave = useEffectEvent(leave)
  useEffect(() => {
    if (!isActive) return
    const stops: (() => void)[] = []
    // The outermost navigator is the one that lays screens above the tabs.
    for (let each = navigation; each.getParent(); each = each.getParent()) {
      const own = openKey(each)
      stops.push(each.addListener('state', () => void (openKey(each) !== own && onLeave())))
    }
    return () => stops.forEach(stop => void stop())
  }, [navigation, isActive])
}
