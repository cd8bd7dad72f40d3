import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  StackActions
} from '@react-navigation/native'
import type { RouteName, RouteParams } from './Routes'

type Navigator = Pick<
  NavigationContainerRef<Record<string, object | undefined>>,
  'dispatch' | 'getCurrentRoute' | 'getRootState'
>

/** What a navigator knows of itself; one that has not been drawn yet has no key and no names. */
interface State {
  key?: string
  index?: number
  routeNames?: string[]
  routes: { name: string; params?: object; state?: State }[]
}

let navigator: Navigator | null = null

/** Navigation from outside the screens. Until the navigation is there, nothing happens. */
export const NavigationService = {
  setTopLevelNavigator(reference: Navigator | null) {
    navigator = reference
  },

  getNavigatorRef: () => navigator,

  /** The screen that the agent is looking at. */
  inFront: () => navigator?.getCurrentRoute(),

  /** Whether a screen of this name can be opened now. */
  hasScreen: (name: RouteName) => holderOf(name) !== undefined,

  /** Opens a screen wherever it lies, and closes what lies above it. */
  navigate<N extends RouteName>(name: N, ...[params]: RouteParams<N>) {
    NavigationService.open(name, params)
  },

  /** The same for a screen that is only known while the app runs. */
  open(name: RouteName, params?: object) {
    // Without a target, an action never reaches navigators below the current screen's own.
    navigator?.dispatch(wayTo(name, params))
  },

  /**
   * Opens a screen for one thing, such as a listing. While it is open for another one, that is closed first, with all
   * that lies above it: whoever has typed something there is asked.
   */
  openFor(name: RouteName, idOf: (params: object) => unknown, params?: object) {
    const holder = holderOf(name)
    const index = holder?.routes.findIndex(route => route.name === name) ?? -1
    if (!holder || index < 0) return NavigationService.open(name, params)
    const { params: own } = holder.routes[index]!
    if (routesTo(holder, navigator?.getRootState()).some(isHidden)) navigator?.dispatch(wayTo(name, own))
    const isSame = String(idOf(own ?? {})) === String(idOf(params ?? {}))
    const routes = [...holder.routes.slice(0, index), { name, params }]
    const way = isSame
      ? CommonActions.navigate(name, own, { pop: true })
      : CommonActions.reset({ ...holder, index, routes } as object as NavigationState)
    navigator?.dispatch({ ...way, target: holder.key })
  },

  /** Puts a screen in the place of the current one. */
  replace<N extends RouteName>(name: N, ...[params]: RouteParams<N>) {
    navigator?.dispatch(StackActions.replace(name, params))
  },

  /** Opens a screen or, among tabs, selects the tab of that name. */
  reset<N extends RouteName>(name: N, ...[params]: RouteParams<N>) {
    navigator?.dispatch(state => {
      const index = state.type === 'tab' ? state.routeNames.indexOf(name) : -1
      return index < 0 ? wayTo(name, params) : CommonActions.reset({ ...state, index })
    })
  }
}

/**
 * Leads to a screen from the navigator that holds what lies above it. That one asks screens which keep the agent before
 * it closes them; a navigator below them would not.
 */
function wayTo(name: string, params?: object) {
  const holder = holderOf(name)
  const way = holder ? routesTo(holder, navigator?.getRootState()) : []
  const hidden = way.findIndex(isHidden)
  const outermost = way[hidden]
  if (!outermost) return { ...CommonActions.navigate(name, params), target: holder?.key }
  const inner = way
    .slice(hidden + 1)
    .reduceRight<object>((next, { route }) => ({ screen: route.name, params: next, pop: true }), {
      screen: name,
      params,
      pop: true
    })
  return { ...CommonActions.navigate(outermost.route.name, inner, { pop: true }), target: outermost.state.key }
}

interface Step {
  state: State
  route: State['routes'][number]
}

const isHidden = ({ state, route }: Step) => openRoute(state) !== route

/** The routes that lie around a navigator, from the outside in. */
function routesTo(holder: State, state: State | undefined): Step[] {
  for (const route of state?.routes ?? []) {
    if (route.state === holder) return [{ state: state!, route }]
    const inner = routesTo(holder, route.state)
    if (inner.length > 0) return [{ state: state!, route }, ...inner]
  }
  return []
}

/** The navigator with that screen: the nearest above the current screen, else any other. */
function holderOf(name: string): State | undefined {
  const root: State | undefined = navigator?.getRootState()
  const has = (state: State) => state.routeNames?.includes(name)
  return root && (currentStates(root).reverse().find(has) ?? allStates(root).find(has))
}

const openRoute = ({ index, routes }: State) => routes[index ?? routes.length - 1]

/** The navigators that hold the current screen, from the outside in. */
function currentStates(state: State): State[] {
  const inner = openRoute(state)?.state
  return inner ? [state, ...currentStates(inner)] : [state]
}

const allStates = (state: State): State[] => [
  state,
  ...state.routes.flatMap(route => (route.state ? allStates(route.state) : []))
]
