import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type PartialState,
  useNavigation
} from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>

/** Finds the state of the tabs, which may be below other screens. */
function tabsIn(state: State): NavigationState | undefined {
  if (state.type === 'tab' && state.stale === false) return state as NavigationState
  return state.routes.map(route => route.state && tabsIn(route.state)).find(Boolean)
}

/**
 * Returns a function that opens another tab, from which Back returns to the previous tab. If the agent presses a tab
 * instead, Back returns to the first tab.
 */
export function useOpenTab() {
  const navigation = useNavigation<NavigationProp<object>>()
  return (name: string, params?: object) => {
    let outermost = navigation
    while (outermost.getParent()) outermost = outermost.getParent()
    const before = tabsIn(outermost.getState())
    if (!before) return
    const target = before.key
    const here = before.routes[before.index]?.key
    // Navigating in the outermost navigator also closes the screens above the tabs.
    outermost.dispatch({ ...CommonActions.navigate(name, params), target })
    const now = tabsIn(outermost.getState())!
    const [first, ...others] = (now.history ?? []) as { key?: string }[]
    if ([first, ...others].some(entry => entry?.key === here)) return
    const history = [first, { type: 'route', key: here }, ...others]
    outermost.dispatch({ ...CommonActions.reset({ ...now, history }), target })
  }
}
