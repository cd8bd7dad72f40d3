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

/** State of a navigator. `key` and `routeNames` are missing until it has rendered. */
interface State {
  key?: string
  index?: number
  routeNames?: string[]
  routes: { name: string; params?: object; state?: State }[]
}

let navigator: Navigator | null = null

/** Navigates from outside the screens. Does nothing until the app's navigation has rendered. */
export const NavigationService = {
  setTopLevelNavigator(reference: Navigator | null) {
    navigator = reference
  },

  getNavigatorRef: () => navigator,

  /** Returns the route that the agent is looking at. */
  inFront: () => navigator?.getCurrentRoute(),

  /** Returns whether a screen with this name can be opened now. */
  hasScreen: (name: RouteName) => holderOf(name) !== undefined,

  /** Opens a screen in whichever navigator has it, and closes the screens above it. */
  navigate<N extends RouteName>(name: N, ...[params]: RouteParams<N>) {
    NavigationService.open(name, params)
  },

  /** Like `navigate`, for screen names that are only known at runtime. */
  open(name: RouteName, params?: object) {
    // Always set a target: without one, actions don't reach navigators inside other screens.
    navigator?.dispatch(wayTo(name, params))
  },

  /**
   * Opens a screen for one item, such as a listing. If the screen is open for another item, closes it first, with all
   * screens above it. The agent is asked about unsaved changes.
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

  /** Replaces the current screen. */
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
 * Returns the action that opens a screen. If other screens cover it, the action goes to the navigator that holds those.
 * Only that navigator lets them block it, for example because of unsaved changes.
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

/** Returns the routes around a navigator, outermost first. */
function routesTo(holder: State, state: State | undefined): Step[] {
  for (const route of state?.routes ?? []) {
    if (route.state === holder) return [{ state: state!, route }]
    const inner = routesTo(holder, route.state)
    if (inner.length > 0) return [{ state: state!, route }, ...inner]
  }
  return []
}

/** Returns the navigator with that screen: the nearest around the current screen, or else any other. */
function holderOf(name: string): State | undefined {
  const root: State | undefined = navigator?.getRootState()
  const has = (state: State) => state.routeNames?.includes(name)
  return root && (currentStates(root).reverse().find(has) ?? allStates(root).find(has))
}

const openRoute = ({ index, routes }: State) => routes[index ?? routes.length - 1]

/** Returns the navigators around the current screen, outermost first. */
function currentStates(state: State): State[] {
  const inner = openRoute(state)?.state
  return inner ? [state, ...currentStates(inner)] : [state]
}

const allStates = (state: State): State[] => [
  state,
  ...state.routes.flatMap(route => (route.state ? allStates(route.state) : []))
]
