import type { NavigationProp, ParamListBase } from '@react-navigation/native'

type Host = NavigationProp<ParamListBase>

/** Where the flavour has a screen of this name, if it has one. */
export function findHost(navigation: Host, name: string): Host | undefined {
  let around: Host | undefined = navigation
  while (around && !around.getState().routeNames.includes(name)) around = around.getParent()
  return around
}

/** Opens a screen of the flavour around the flow. Gives false where it has none of that name. */
export function openHostRoute(navigation: Host, name: string, params?: object): boolean {
  const around = findHost(navigation, name)
  around?.navigate(name, params)
  return around !== undefined
}
