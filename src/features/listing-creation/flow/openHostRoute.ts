import type { NavigationProp, ParamListBase } from '@react-navigation/native'

type Host = NavigationProp<ParamListBase>

/** Returns the flavour's navigator that has a screen of this name, if there is one. */
export function findHost(navigation: Host, name: string): Host | undefined {
  let around: Host | undefined = navigation
  while (around && !around.getState().routeNames.includes(name)) around = around.getParent()
  return around
}

/** Opens a screen of the flavour around the flow. Returns false if there is none of that name. */
export function openHostRoute(navigation: Host, name: string, params?: object): boolean {
  const around = findHost(navigation, name)
  around?.navigate(name, params)
  return around !== undefined
}
