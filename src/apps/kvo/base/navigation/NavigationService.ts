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

  getCurrentRoute: () => navigator?.getCurrentRoute(),

  /** Returns whether a screen with this name can be opened now. */
  hasScreen: (name: RouteName) => navigatorWith(name) !== undefined,

  /** Opens a screen in the navigator that has it, and closes the screens above it. */
  navigate<N extends RouteName>(name: N, ...[params]: RouteParams<N>) {
    NavigationService.open(name, params)
  },

  /** Like `navigate`, for screen names that are only known at runtime. */
  open(name: RouteName, params?: object) {
    // Always set a target: without one, actions don't reach navigators inside other screens.
    navigator?.dispatch(actionTo(name, params))
  },

  /**
   * Opens a screen for one item, such as a listing. If the screen is open for another item, closes it first, with all
   * screens above it. The agent is asked about unsaved changes.
   */
  openFor(name: RouteName, idOf: (params: object) => unknown, params?: object) {
    const navigatorState = navigatorWith(name)
    const index = navigatorState?.routes.findIndex(route => route.name === name) ?? -1
    if (!navigatorState || index < 0) return NavigationService.open(name, params)
    const { params: currentParams } = navigatorState.routes[index]!
    if (routesTo(navigatorState, navigator?.getRootState()).some(isHidden))
      navigator?.dispatch(actionTo(name, currentParams))
    const isSame = String(idOf(currentParams ?? {})) === String(idOf(params ?? {}))
    const routes = [...navigatorState.routes.slice(0, index), { name, params }]
    const action = isSame
      ? CommonActions.navigate(name, currentParams, { pop: true })
      : CommonActions.reset({ ...navigatorState, index, routes } as object as NavigationState)
    navigator?.dispatch({ ...action, target: navigatorState.key })
  },

  replace<N extends RouteName>(name: N, ...[params]: RouteParams<N>) {
    navigator?.dispatch(StackActions.replace(name, params))
  },

  /** Despite its name, opens a screen like `navigate`, or selects it if it is a tab of the current navigator. */
  reset<N extends RouteName>(name: N, ...[params]: RouteParams<N>) {
    navigator?.dispatch(state => {
      const index = state.type === 'tab' ? state.routeNames.indexOf(name) : -1
      return index < 0 ? actionTo(name, params) : CommonActions.reset({ ...state, index })
    })
  }
}

/**
 * Returns the action that opens a screen. If other screens have to close for this, the action goes to their navigator,
 * so that they can prevent it, for example because of unsaved changes.
 */
function actionTo(name: string, params?: object) {
  const navigatorState = navigatorWith(name)
  const steps = navigatorState ? routesTo(navigatorState, navigator?.getRootState()) : []
  const hidden = steps.findIndex(isHidden)
  const outermost = steps[hidden]
  if (!outermost) return { ...CommonActions.navigate(name, params), target: navigatorState?.key }
  const inner = steps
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

/** Returns the parent routes of a navigator, outermost first. */
function routesTo(navigatorState: State, state: State | undefined): Step[] {
  for (const route of state?.routes ?? []) {
    if (route.state === navigatorState) return [{ state: state!, route }]
    const inner = routesTo(navigatorState, route.state)
    if (inner.length > 0) return [{ state: state!, route }, ...inner]
  }
  return []
}

/** Returns a navigator that has this screen. Prefers the closest parent of the current screen. */
function navigatorWith(name: string): State | undefined {
  const root: State | undefined = navigator?.getRootState()
  const has = (state: State) => state.routeNames?.includes(name)
  return root && (currentStates(root).reverse().find(has) ?? allStates(root).find(has))
}

const openRoute = ({ index, routes }: State) => routes[index ?? routes.length - 1]

/** Returns the parent navigators of the current screen, outermost first. */
function currentStates(state: State): State[] {
  const inner = openRoute(state)?.state
  return inner ? [state, ...currentStates(inner)] : [state]
}

const allStates = (state: State): State[] => [
  state,
  ...state.routes.flatMap(route => (route.state ? allStates(route.state) : []))
]
