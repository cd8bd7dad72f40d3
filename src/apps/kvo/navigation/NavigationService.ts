import { CommonActions, type NavigationContainerRef, StackActions } from '@react-navigation/native'

type Navigator = Pick<NavigationContainerRef<Record<string, object | undefined>>, 'dispatch'>

let navigator: Navigator | null = null

/** Navigation from outside the screens. Until the navigation is there, nothing happens. */
export const NavigationService = {
  setTopLevelNavigator(reference: Navigator | null) {
    navigator = reference
  },

  getNavigatorRef: () => navigator,

  navigate(name: string, params?: object) {
    navigator?.dispatch(CommonActions.navigate(name, params))
  },

  /** Puts a screen in the place of the current one. */
  replace(name: string, params?: object) {
    navigator?.dispatch(StackActions.replace(name, params))
  },

  /** Opens a screen or, among tabs, selects the tab of that name. */
  reset(name: string, params?: object) {
    navigator?.dispatch(state =>
      state.type === 'tab'
        ? CommonActions.reset({ ...state, index: state.routeNames.indexOf(name) })
        : CommonActions.navigate(name, params)
    )
  }
}
