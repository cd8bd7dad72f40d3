import type { NavigationProp, ParamListBase } from '@react-navigation/native'

type Host = NavigationProp<ParamListBase>

/** Returns the closest navigator around the editor that has a screen of this name, if there is one. */
export function findHost(navigation: Host, name: string): Host | undefined {
  let navigator: Host | undefined = navigation
  while (navigator && !navigator.getState().routeNames.includes(name)) navigator = navigator.getParent()
  return navigator
}

/** Opens a screen outside the editor. Returns false if the app, Kelvaro or Sembrio, has no screen of that name. */
export function openHostRoute(navigation: Host, name: string, params?: object): boolean {
  const navigator = findHost(navigation, name)
  navigator?.navigate(name, params)
  return navigator !== undefined
}
